import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewMessage = {
  data: string;
  /** Check the origin before you act on the message. */
  origin: string;
};

export type WebViewHandle = {
  /** Also runs the scripts again. */
  reload: () => void;
};

/** In browsers, the web view is an iframe, so some props work differently there, or not at all. */
export type WebViewProps = {
  source: { uri: string; headers?: Record<string, string> } | { html: string; baseUrl?: string };
  /** Runs before the page's content. In browsers, not if the iframe loads the page (`isLoadedByFrame`). */
  scriptBeforeLoad?: string;
  /** Runs after the page has loaded, also on other sites that a link opens. So check `location.origin` in it. */
  scriptAfterLoad?: string;
  /**
   * Called even if another screen covers the page. The page can repeat a message, so make sure that no payment starts
   * twice.
   */
  onMessage?: (message: WebViewMessage) => void;
  /**
   * Return false to stop the page from opening a URL. Browsers only ask for messages like `{ "openUrl": "https://…" }`.
   */
  shouldOpen?: (url: string) => boolean;
  onLoadEnd?: () => void;
  /** Called if the page can't be loaded. Browsers report no status, and not every error. */
  onError?: (status?: number) => void;
  scrollEnabled?: boolean;
  /** Only on iPhones. */
  allowsBackForwardNavigationGestures?: boolean;
  /** On iPhones, keeps the page's cookies and storage until the customer signs out. Android always does. */
  keepsData?: boolean;
  /** For screen readers. */
  title: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<WebViewHandle>;
};
