import { LogLevel, logger } from '@corvane/core';
import { originOf, useHideInAppSwitcher, WebView, type WebViewHandle, type WebViewMessage } from '@corvane/platform';
import { useWhileFocused } from '@corvane/ui-kit';
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { BuildConfig } from '../../../config/BuildConfig';
import { WEB_VIEW_HEADERS } from '../../../store/connection';
import { useAppDispatch } from '../../../store/hooks';
import { reportOutage } from '../../../store/listeners/outages';
import { isTrusted, logIgnoredOrigin } from '../../webPage/isTrusted';
import { type FormMessage, readFormMessage } from './readFormMessage';
import { fiservStartScript, proxyStartScript } from './startScripts';

export type HostedFormProps = {
  /** The URL of the payment gateway's form. */
  url: string;
  /** The configuration of Fiserv's card form. Set this only if the payment gateway is Fiserv. */
  fiservConfig?: object;
  title: string;
  /** Called when the form sends a message or can't load, but only while this screen is focused. */
  onMessage: (message: FormMessage) => void;
  /** Set this to log the errors that the form's messages cause. For example, "_e" logs `{ _e: 'SyntaxError' }`. */
  errorParam?: 'error' | '_e';
  ref?: Ref<WebViewHandle>;
};

const PROXY_URL = `${BuildConfig.BASE_API_URL}/proxy`;

const allowedOrigins = (formUrl: string) =>
  [formUrl, PROXY_URL, ...BuildConfig.PAYMENT_FRAME_ORIGINS.split(/[\s,]+/)]
    .map(originOf)
    .filter((origin) => origin !== 'null');

function deliver(data: string, { onMessage, errorParam }: Pick<HostedFormProps, 'onMessage' | 'errorParam'>) {
  try {
    const message = readFormMessage(data);
    if (message.unheardOrigin) logIgnoredOrigin(message.unheardOrigin);
    else onMessage(message);
  } catch (error) {
    if (!errorParam) return;
    // Log only the error's name, because its message can contain card data.
    const params = { [errorParam]: error instanceof Error ? error.name : 'Error' };
    void logger({ level: LogLevel.ERROR, eventType: 'EVENT', eventName: 'WEBVIEW_FISERV_ERROR', params });
  }
}

/**
 * Shows the payment gateway's form for a credit card or gift card. What the customer enters goes to the gateway, and
 * the app only receives the form's messages.
 */
export function HostedForm({ url, fiservConfig, title, errorParam, ref, ...props }: HostedFormProps) {
  const dispatch = useAppDispatch();
  // Ignore messages while another screen covers the form. Otherwise, a repeated message from the form could start a
  // second payment.
  const onMessage = useWhileFocused((message: FormMessage, status?: number) => {
    const failure = { status: status ?? 'FETCH_ERROR' };
    if (message.hasNetworkFailed) void dispatch(reportOutage('card_form_failure', failure));
    props.onMessage(message);
  });
  useHideInAppSwitcher();
  const origins = allowedOrigins(url);

  function receive(message: WebViewMessage) {
    if (isTrusted(message, origins)) deliver(message.data, { onMessage, errorParam });
  }

  return (
    <WebView
      // Create a new web view when `url` changes. Otherwise, the old form could stay open, because `source` doesn't
      // always change with `url`.
      key={url}
      ref={ref}
      title={title}
      testID="hostedForm"
      // Open Fiserv's form directly. Other forms need the back end's proxy page, which forwards their messages to the
      // app.
      source={fiservConfig ? { uri: url } : { uri: PROXY_URL, headers: WEB_VIEW_HEADERS }}
      scriptAfterLoad={fiservConfig ? fiservStartScript(fiservConfig, origins) : proxyStartScript(url, origins)}
      onMessage={receive}
      // Tell the screen if the page can't load, because the page itself then sends no message.
      onError={(status) => onMessage({ hasNetworkFailed: true }, status)}
      scrollEnabled={false}
      style={styles.webView}
    />
  );
}

const styles = StyleSheet.create({
  // Not fully opaque. On Android, an opaque web view can crash the app during a screen transition.
  webView: { minHeight: 50, opacity: 0.99 },
});
