import { WebView, type WebViewProps } from '@corvane/platform';
import { useState } from 'react';
import { LoadErrorPage } from '../errors/LoadErrorPage';

/** A page of the web that fills the screen. Without a network, the app's own error page offers another try. */
export function WebPage(props: WebViewProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <LoadErrorPage onRetry={() => setHasFailed(false)} />;

  // What a server says of a refusal is shown as it is: some pages answer a wrong entry in this way.
  return <WebView {...props} onError={(status) => status === undefined && setHasFailed(true)} />;
}
