import { WebView, type WebViewProps } from '@corvane/platform';
import { useState } from 'react';
import { LoadErrorPage } from '../errors/LoadErrorPage';

/**
 * A web page that fills the screen. If the server can't be reached, it shows an error with a retry button. A web view
 * can navigate to any site, so protect the customer's data: only handle messages that `isTrusted` accepts, and only
 * while the screen is focused (`useWhileFocused`). Pass data to the page only in a script from `onlyOn`.
 */
export function WebPage(props: WebViewProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <LoadErrorPage onRetry={() => setHasFailed(false)} />;

  // If the server has responded with an HTTP error, keep its own page, because some pages report wrong input this way.
  return <WebView {...props} onError={(status) => status === undefined && setHasFailed(true)} />;
}
