import { WebView, type WebViewProps } from '@corvane/platform';
import { useState } from 'react';
import { LoadErrorPage } from '../errors/LoadErrorPage';

/**
 * Shows a web page in the app. The customer can follow links to foreign sites, so callers must check the page's
 * messages with `isTrusted.ts`. Wrap scripts that contain customer data with `onlyOn.ts`, so that they don't run on
 * foreign sites.
 */
export function WebPage(props: WebViewProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <LoadErrorPage onRetry={() => setHasFailed(false)} />;

  // An error without `status` means that no page has loaded. After an HTTP error, keep the server's page, because it
  // may tell the customer what to correct.
  return <WebView {...props} onError={(status) => status === undefined && setHasFailed(true)} />;
}
