import { WebView, type WebViewProps } from '@corvane/platform';
import { useState } from 'react';
import { LoadErrorPage } from '../errors/LoadErrorPage';

/**
 * A web page that fills the screen. It can lead to foreign sites. So check messages with `isTrusted`, and wrap scripts
 * with customer data in `onlyOn`. It can also repeat a message. So close the screen through `useWhileFocused`, or the
 * repeated message could close another screen.
 */
export function WebPage(props: WebViewProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <LoadErrorPage onRetry={() => setHasFailed(false)} />;

  // An error without `status` means that no page has loaded. After an HTTP error, keep the server's page, because it
  // may report wrong input.
  return <WebView {...props} onError={(status) => status === undefined && setHasFailed(true)} />;
}
