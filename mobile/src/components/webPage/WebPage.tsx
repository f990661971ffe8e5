import { WebView, type WebViewProps } from '@corvane/platform';
import { useState } from 'react';
import { LoadErrorPage } from '../errors/LoadErrorPage';

/**
 * A web page that fills the screen. Use `isTrusted` for its messages, and `onlyOn` for scripts with customer data. If a
 * message closes the screen, use `useWhileFocused`, because the page may repeat the message.
 */
export function WebPage(props: WebViewProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <LoadErrorPage onRetry={() => setHasFailed(false)} />;

  // An error without `status` means that no page has loaded. After an HTTP error, keep the server's page, because it
  // may report wrong input.
  return <WebView {...props} onError={(status) => status === undefined && setHasFailed(true)} />;
}
