import ExpoModulesCore
import WebKit

/** The system's cache ignores what a request says about storing its answer. */
private final class AnswerCache: URLCache, @unchecked Sendable {
  override func storeCachedResponse(_ answer: CachedURLResponse, for task: URLSessionDataTask) {
    if task.originalRequest?.value(forHTTPHeaderField: "Cache-Control") != "no-store" {
      super.storeCachedResponse(answer, for: task)
    }
  }
}

public final class WebDataModule: Module {
  public func definition() -> ModuleDefinition {
    Name("WebData")

    // Before the first request: connections keep the cache that they began with.
    OnCreate {
      let usual = URLCache.shared
      URLCache.shared = AnswerCache(
        memoryCapacity: usual.memoryCapacity,
        diskCapacity: usual.diskCapacity,
        directory: nil
      )
    }

    // Cookies, cache, and whatever a page's scripts can store.
    AsyncFunction("clear") { (promise: Promise) in
      URLCache.shared.removeAllCachedResponses()
      HTTPCookieStorage.shared.removeCookies(since: .distantPast)
      WKWebsiteDataStore.default().removeData(
        ofTypes: WKWebsiteDataStore.allWebsiteDataTypes(),
        modifiedSince: .distantPast
      ) { promise.resolve() }
    }.runOnQueue(.main)
  }
}
