import ExpoModulesCore
import WebKit

/** Stores no response if the request has the header `Cache-Control: no-store`, which the system's cache ignores. */
private final class ResponseCache: URLCache, @unchecked Sendable {
  override func storeCachedResponse(_ response: CachedURLResponse, for task: URLSessionDataTask) {
    if task.originalRequest?.value(forHTTPHeaderField: "Cache-Control") != "no-store" {
      super.storeCachedResponse(response, for: task)
    }
  }
}

public final class WebDataModule: Module {
  public func definition() -> ModuleDefinition {
    Name("WebData")

    // Replace the cache before the first request, because existing connections keep their cache.
    OnCreate {
      let standard = URLCache.shared
      URLCache.shared = ResponseCache(
        memoryCapacity: standard.memoryCapacity,
        diskCapacity: standard.diskCapacity,
        directory: nil
      )
    }

    // Deletes cookies, cached responses, and all data that the scripts of web pages have stored.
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
