import { WebView, type WebViewProps } from '@corvane/platform';
import { useState } from 'react';
import { LoadErrorPage } from '../errors/LoadErrorPage';

/**
 * A web page that fills the screen. Without a network, it shows an error with a retry button. A web view can navigate
 * to any site. So only handle messages that `isTrusted` accepts, and only while the screen is in front
 * (`useWhileFocused`). Pass data only in a script from `onlyOn`.
 */
export function WebPage(props: WebViewProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <LoadErrorPage onRetry={() => setHasFailed(false)} />;

  // If there is an HTTP status, show the server's own page, because some pages report wrong input this way.
  return <WebView {...props} onError={(status) => status === undefined && setHasFailed(true)} />;
}
