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
   * Runs before the content of each page. In browsers, the iframe loads a page itself if `source` has only a `uri` and
   * there is no `scriptAfterLoad`, or if the customer follows a link. Then the app can't add this script.
   */
  scriptBeforeLoad?: string;
  /**
   * Runs after each page has loaded. If the customer has followed a link, this can be another site's page, so check
   * `location.origin` in the script. In browsers, it runs on a linked page only if the link was opened by an `openUrl`
   * message (see `shouldOpen`).
   */
  scriptAfterLoad?: string;
  onMessage?: (message: WebViewMessage) => void;
  /**
   * Return false to stop the page from opening a URL. A browser doesn't tell the app which links are opened in an
   * iframe. There, this is only called if the page sends the message `{ "openUrl": "https://…" }` instead of opening
   * the link.
   */
  shouldOpen?: (url: string) => boolean;
  onLoadEnd?: () => void;
  /**
   * Called if the page can't be loaded. `status` is the HTTP status of the response, if there was one. In browsers,
   * there is never a `status`, and an iframe that loads the URL itself reports no errors (see `scriptBeforeLoad`).
   */
  onError?: (status?: number) => void;
  scrollEnabled?: boolean;
  /** iPhones only. */
  allowsBackForwardNavigationGestures?: boolean;
  /**
   * Keeps the page's cookies and storage on iPhones until the customer signs out. Android always keeps them until then,
   * even if this is false.
   */
  keepsData?: boolean;
  /** The page's name for screen readers. */
  title: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<WebViewHandle>;
};
