import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewMessage = {
  data: string;
  /** The origin of the page that sent it. Check it before acting on the message. */
  origin: string;
};

export type WebViewHandle = {
  /** Loads the page again and runs its scripts again. */
  reload: () => void;
};

export type WebViewProps = {
  source: { uri: string; headers?: Record<string, string> } | { html: string; baseUrl?: string };
  /** Runs before the content of every page. A browser runs it only for `html`, `headers` or a `scriptAfterLoad`. */
  scriptBeforeLoad?: string;
  /** Runs whenever a page has loaded, also a page that the view has moved on to: `location.origin` tells which. */
  scriptAfterLoad?: string;
  onMessage?: (message: WebViewMessage) => void;
  /** False stops the page from opening that address. In a browser the page must ask: it posts `{ "openUrl": … }`. */
  shouldOpen?: (url: string) => boolean;
  onLoadEnd?: () => void;
  /** The page could not be loaded. A `status` is that of a server which refused it, and whose own page shows. */
  onError?: (status?: number) => void;
  scrollEnabled?: boolean;
  /** The next two switches apply to phones only. */
  allowsBackForwardNavigationGestures?: boolean;
  /** The page finds its cookies and its storage again at the next visit, until the customer signs out. */
  keepsData?: boolean;
  /** What a screen reader calls the page. */
  title: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<WebViewHandle>;
};
