import { WebView, type WebViewProps } from '@corvane/platform';
import { useState } from 'react';
import { LoadErrorPage } from '../errors/LoadErrorPage';

/**
 * A web page that fills the screen. Without a network, the app's own error page offers a retry. The view can be led to any
 * site: act only on messages that `isTrusted` accepts, through `useWhileFocused`, and pass data only in a script from `onlyOn`.
 */
export function WebPage(props: WebViewProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <LoadErrorPage onRetry={() => setHasFailed(false)} />;

  // What a server says of a refusal is shown as it is: some pages answer a wrong entry in this way.
  return <WebView {...props} onError={(status) => status === undefined && setHasFailed(true)} />;
}
