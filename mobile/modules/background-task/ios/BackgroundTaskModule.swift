import ExpoModulesCore
import UIKit

/** While the app holds this task, iOS gives it about half a minute in the background before it suspends it. */
public final class BackgroundTaskModule: Module {
  private var task = UIBackgroundTaskIdentifier.invalid

  public func definition() -> ModuleDefinition {
    Name("BackgroundTask")

    AsyncFunction("begin") {
      self.end()
      // iOS ends an app whose task goes on when its time is up.
      self.task = UIApplication.shared.beginBackgroundTask(withName: "Payment") { self.end() }
    }.runOnQueue(.main)

    AsyncFunction("end") {
      self.end()
    }.runOnQueue(.main)
  }

  private func end() {
    guard task != .invalid else { return }
    UIApplication.shared.endBackgroundTask(task)
    task = .invalid
  }
}
