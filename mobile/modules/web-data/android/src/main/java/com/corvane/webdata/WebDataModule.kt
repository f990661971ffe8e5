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

/** Deletes the data of the app's web views. Android stores it in one place, and keeps it after they are closed. */
class WebDataModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebData")

    // Deletes cookies, cached responses, and all data that the scripts of web pages have stored.
    AsyncFunction("clear") { promise: Promise ->
      val storage = WebStorage.getInstance()
      if (WebViewFeature.isFeatureSupported(WebViewFeature.DELETE_BROWSING_DATA)) {
        WebStorageCompat.deleteBrowsingData(storage) { promise.resolve() }
      } else {
        clearPieceByPiece(storage) { promise.resolve() }
      }
    }.runOnQueue(Queues.MAIN)
  }

  /** Deletes each kind of data by itself, on phones whose system web view hasn't been updated since 2024. */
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
