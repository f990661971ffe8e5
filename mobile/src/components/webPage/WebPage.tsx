import { WebView, type WebViewProps } from '@corvane/platform';
import { useState } from 'react';
import { LoadErrorPage } from '../errors/LoadErrorPage';

/**
 * A web page that fills the screen. The page can navigate to any site, so protect the customer's data:
 *
 * - Ignore messages that `isTrusted` rejects.
 * - Ignore messages while the screen isn't focused (`useWhileFocused`).
 * - Pass data to the page only in scripts from the function `onlyOn`. These scripts run only on trusted sites.
 */
export function WebPage(props: WebViewProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <LoadErrorPage onRetry={() => setHasFailed(false)} />;

  // After an HTTP error, keep the server's own page, because some pages report wrong input this way.
  return <WebView {...props} onError={(status) => status === undefined && setHasFailed(true)} />;
}
