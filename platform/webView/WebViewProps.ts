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

export type WebViewProps = {
  source: { uri: string; headers?: Record<string, string> } | { html: string; baseUrl?: string };
  /**
   * Runs before the content of each page. In browsers, it doesn't run if `source` has only a `uri` and there is no
   * `scriptAfterLoad`: an iframe then loads the page itself, and the app can't add a script.
   */
  scriptBeforeLoad?: string;
  /**
   * Runs after each page has loaded. This can be another site's page if the customer has followed a link, so check
   * `location.origin` in the script. In browsers, it runs after a link only if the page asked by `openUrl`.
   */
  scriptAfterLoad?: string;
  onMessage?: (message: WebViewMessage) => void;
  /**
   * Return false to stop the page from opening a URL. In browsers, this is only called if the page asks by a message:
   * `{ "openUrl": … }`.
   */
  shouldOpen?: (url: string) => boolean;
  onLoadEnd?: () => void;
  /**
   * Called if the page can't be loaded. On phones, `status` is the server's HTTP status, if there was a response. In
   * browsers, there is no `status`, and this isn't called if an iframe loads the page itself (see `scriptBeforeLoad`).
   */
  onError?: (status?: number) => void;
  scrollEnabled?: boolean;
  /** iPhones only. */
  allowsBackForwardNavigationGestures?: boolean;
  /**
   * iPhones only. Keeps the page's cookies and storage until the customer signs out. Android always keeps them until
   * then.
   */
  keepsData?: boolean;
  /** The page's name for screen readers. */
  title: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<WebViewHandle>;
};
