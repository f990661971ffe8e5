import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewMessage = {
  data: string;
  /** The origin of the page that sent it. Check it before acting on the message. */
  origin: string;
};

export type WebViewProps = {
  /** A browser's frame cannot send `headers`. */
  source: { uri: string; headers?: Record<string, string> } | { html: string; baseUrl?: string };
  /** Runs before the content of every page. A browser allows it only for `html`. */
  scriptBeforeLoad?: string;
  onMessage?: (message: WebViewMessage) => void;
  /** Phones only: false stops the page from opening that address. */
  shouldOpen?: (url: string) => boolean;
  onLoadEnd?: () => void;
  onError?: () => void;
  /** What a screen reader calls the page. */
  title: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
