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
  url: string;
  /** Set this only for Fiserv's card form. */
  fiservConfig?: object;
  title: string;
  /** Also called if the form can't load. Not called while another screen covers the form. */
  onMessage: (message: FormMessage) => void;
  /** The field in which the form's errors are logged. For example, "_e" logs `{ _e: 'SyntaxError' }`. */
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

/** What the customer enters goes to the payment gateway, and the app only receives the form's messages. */
export function HostedForm({ url, fiservConfig, title, errorParam, ref, ...props }: HostedFormProps) {
  const dispatch = useAppDispatch();
  // While another screen covers the form, a repeated message could start a second payment.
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
      // Without this `key`, the old form could stay open, because `source` doesn't always change with `url`.
      key={url}
      ref={ref}
      title={title}
      testID="hostedForm"
      // Forms other than Fiserv's need the back end's proxy page, which forwards their messages to the app.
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
  // On Android, a fully opaque web view can crash the app during a screen transition.
  webView: { minHeight: 50, opacity: 0.99 },
});
