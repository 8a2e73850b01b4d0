package com.velmirasigorta.picturepixels

import android.graphics.Bitmap
import android.graphics.BitmapFactory
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.nio.ByteBuffer

/** The pixels of a picture, shrunk to a square: red, green, blue and opacity of each. */
class PicturePixelsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("PicturePixels")

    AsyncFunction("pixelsOf") { file: ByteArray, side: Int ->
      val picture = requireNotNull(BitmapFactory.decodeByteArray(file, 0, file.size)) {
        "The file is no picture"
      }
      val pixels = ByteBuffer.allocate(side * side * 4)
      Bitmap.createScaledBitmap(picture, side, side, true).copyPixelsToBuffer(pixels)
      pixels.array()
    }
  }
}
