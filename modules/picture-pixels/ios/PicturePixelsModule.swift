import ExpoModulesCore
import UIKit

/** The pixels of a picture, shrunk to a square: red, green, blue and opacity of each. */
public class PicturePixelsModule: Module {
  public func definition() -> ModuleDefinition {
    Name("PicturePixels")

    AsyncFunction("pixelsOf") { (file: Data, side: Int) throws -> Data in
      guard let picture = UIImage(data: file)?.cgImage else {
        throw Exception(name: "NoPictureException", description: "The file is no picture")
      }
      var pixels = Data(count: side * side * 4)
      pixels.withUnsafeMutableBytes { memory in
        let canvas = CGContext(
          data: memory.baseAddress,
          width: side,
          height: side,
          bitsPerComponent: 8,
          bytesPerRow: side * 4,
          space: CGColorSpaceCreateDeviceRGB(),
          bitmapInfo: CGImageAlphaInfo.premultipliedLast.rawValue
        )
        canvas?.draw(picture, in: CGRect(x: 0, y: 0, width: side, height: side))
      }
      return pixels
    }
  }
}
