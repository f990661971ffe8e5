import { WebView, type WebViewProps } from '@corvane/platform';
import { useState } from 'react';
import { LoadErrorPage } from '../errors/LoadErrorPage';

/** Links can lead to foreign sites. Check messages with `isTrusted.ts`, and protect private data with `onlyOn.ts`. */
export function WebPage(props: WebViewProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <LoadErrorPage onRetry={() => setHasFailed(false)} />;

  // Without `status`, no page has loaded. After an HTTP error, keep the server's page, which may explain the problem.
  return <WebView {...props} onError={(status) => status === undefined && setHasFailed(true)} />;
}
