import { WebView, type WebViewProps } from '@corvane/platform';
import { useState } from 'react';
import { LoadErrorPage } from '../errors/LoadErrorPage';

/**
 * A web page that fills the screen. The page can navigate to any site, so screens with a `WebPage` must protect the
 * customer's data:
 *
 * - In `onMessage`, ignore messages that `isTrusted` rejects.
 * - Wrap scripts that contain customer data in `onlyOn`. They then run only on trusted sites.
 *
 * If a message closes the screen, use `useWhileFocused`. Otherwise, a repeated message could close another screen.
 */
export function WebPage(props: WebViewProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <LoadErrorPage onRetry={() => setHasFailed(false)} />;

  // An error without `status` means that no page has loaded. After an HTTP error, keep the server's page, because it
  // may report wrong input.
  return <WebView {...props} onError={(status) => status === undefined && setHasFailed(true)} />;
}
