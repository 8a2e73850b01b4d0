import ExpoModulesCore
import Foundation

/** Ends the app, which iOS leaves to the app itself. */
public class ExitAppModule: Module {
  public func definition() -> ModuleDefinition {
    Name("ExitApp")

    Function("exitApp") { () -> Void in
      exit(0)
    }
  }
}
