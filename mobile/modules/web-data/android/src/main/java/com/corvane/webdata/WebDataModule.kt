package com.corvane.webdata

import android.webkit.CookieManager
import android.webkit.WebStorage
import android.webkit.WebView
import androidx.webkit.WebStorageCompat
import androidx.webkit.WebViewFeature
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Android keeps the data of all the app's web views in one place, which outlives them. */
class WebDataModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebData")

    // Cookies, cache, and whatever a page's scripts can store.
    AsyncFunction("clear") { promise: Promise ->
      val storage = WebStorage.getInstance()
      if (WebViewFeature.isFeatureSupported(WebViewFeature.DELETE_BROWSING_DATA)) {
        WebStorageCompat.deleteBrowsingData(storage) { promise.resolve() }
      } else {
        clearPieceByPiece(storage) { promise.resolve() }
      }
    }.runOnQueue(Queues.MAIN)
  }

  /** For phones whose system web view has not been updated since 2024. */
  private fun clearPieceByPiece(storage: WebStorage, onDone: () -> Unit) {
    storage.deleteAllData()
    val view = WebView(appContext.reactContext ?: throw Exceptions.ReactContextLost())
    view.clearCache(true)
    view.destroy()
    val cookies = CookieManager.getInstance()
    cookies.removeAllCookies {
      cookies.flush()
      onDone()
    }
  }
}
