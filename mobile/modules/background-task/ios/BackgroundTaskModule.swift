import ExpoModulesCore
import UIKit

/** Lets the app run in the background for about half a minute. Without this task, iOS suspends it within seconds. */
public final class BackgroundTaskModule: Module {
  private var task = UIBackgroundTaskIdentifier.invalid

  public func definition() -> ModuleDefinition {
    Name("BackgroundTask")

    AsyncFunction("begin") {
      self.end()
      // End the task when its time is up. Otherwise, iOS kills the app.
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
