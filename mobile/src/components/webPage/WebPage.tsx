import { WebView, type WebViewProps } from '@corvane/platform';
import { useState } from 'react';
import { LoadErrorPage } from '../errors/LoadErrorPage';

/**
 * A web page that fills the screen. The page can navigate to any site, so protect the customer's data:
 *
 * - Ignore messages that `isTrusted` rejects.
 * - Use `onlyOn` for scripts that contain customer data. They then run only on trusted sites.
 *
 * Close the page through `useWhileFocused`. Otherwise, a repeated message from the page could close another screen.
 */
export function WebPage(props: WebViewProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <LoadErrorPage onRetry={() => setHasFailed(false)} />;

  // After an HTTP error, keep the server's own page, because some pages report wrong input this way.
  return <WebView {...props} onError={(status) => status === undefined && setHasFailed(true)} />;
}
