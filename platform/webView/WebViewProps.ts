import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A message that a page in the web view has sent to the app. */
export type WebViewMessage = {
  data: string;
  /** The origin of the page that sent the message. Check the origin before you act on the message. */
  origin: string;
};

/** The methods of the web view's `ref`. */
export type WebViewHandle = {
  /** Loads the page again, and runs `scriptBeforeLoad` and `scriptAfterLoad` again. */
  reload: () => void;
};

/**
 * The props of `WebView`. In browsers, the web view is an iframe, so some props work differently there, or not at all.
 */
export type WebViewProps = {
  source: { uri: string; headers?: Record<string, string> } | { html: string; baseUrl?: string };
  /**
   * A script that runs before the page's content. In browsers, it is ignored if the iframe, not the app, loads the
   * page. See `isLoadedByFrame` in WebView.web.tsx.
   */
  scriptBeforeLoad?: string;
  /**
   * A script that runs after the page has loaded. If a link opens another site, the script can also run there. So check
   * `location.origin` in the script.
   */
  scriptAfterLoad?: string;
  /**
   * Called when the page sends a message, even if another screen covers the page. The page can repeat a message, so
   * make sure that no payment starts twice.
   */
  onMessage?: (message: WebViewMessage) => void;
  /**
   * Return false to stop the page from opening a URL. In browsers, this is only called if the page posts a message like
   * `{ "openUrl": "https://…" }`.
   */
  shouldOpen?: (url: string) => boolean;
  onLoadEnd?: () => void;
  /**
   * Called if the page can't be loaded, with the HTTP status if there was a response. Browsers report no status, and
   * not every error.
   */
  onError?: (status?: number) => void;
  scrollEnabled?: boolean;
  /** If true, the customer can swipe to the web view's previous or next page. Works only on iPhones. */
  allowsBackForwardNavigationGestures?: boolean;
  /** On iPhones, keeps the page's cookies and storage until the customer signs out. Android does this for all pages. */
  keepsData?: boolean;
  /** The page's name for screen readers. */
  title: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<WebViewHandle>;
};
