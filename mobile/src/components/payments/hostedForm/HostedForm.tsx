import { LogLevel, logger } from '@corvane/core';
import { originOf, useHiddenPreview, WebView, type WebViewHandle, type WebViewMessage } from '@corvane/platform';
import { useWhileFocused } from '@corvane/ui-kit';
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { BuildConfig } from '../../../config/BuildConfig';
import { WEB_VIEW_HEADERS } from '../../../store/connection';
import { useAppDispatch } from '../../../store/hooks';
import { reportOutage } from '../../../store/listeners/outages';
import { isTrusted, reportUnheard } from '../../webPage/isTrusted';
import { type FormMessage, readFormMessage } from './readFormMessage';
import { fiservStartScript, proxyStartScript } from './startScripts';

export type HostedFormProps = {
  /** The URL of the gateway's form. */
  url: string;
  /** With it the web view opens Fiserv's page itself. Without it the form is framed by the back end's proxy page. */
  fiservConfig?: object;
  title: string;
  /** Hears nothing more once the screen is covered or closing, so that a form pays only once. */
  onMessage: (message: FormMessage) => void;
  /** The name under which monitoring gets an unreadable message. Without one it is dropped silently. */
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
    if (message.unheardOrigin) reportUnheard(message.unheardOrigin);
    else onMessage(message);
  } catch (error) {
    if (!errorParam) return;
    // The error's text can quote the message, and with it card data.
    const params = { [errorParam]: error instanceof Error ? error.name : 'Error' };
    void logger({ level: LogLevel.ERROR, eventType: 'EVENT', eventName: 'WEBVIEW_FISERV_ERROR', params });
  }
}

/** A gateway's card form. The app never sees a card's number, only what the form's messages tell. */
export function HostedForm({ url, fiservConfig, title, errorParam, ref, ...props }: HostedFormProps) {
  const dispatch = useAppDispatch();
  const onMessage = useWhileFocused((message: FormMessage, status?: number) => {
    const failure = { status: status ?? 'FETCH_ERROR' };
    if (message.hasNetworkFailed) void dispatch(reportOutage('card_form_failure', failure));
    props.onMessage(message);
  });
  useHiddenPreview();
  const origins = allowedOrigins(url);

  function receive(message: WebViewMessage) {
    if (isTrusted(message, origins)) deliver(message.data, { onMessage, errorParam });
  }

  return (
    <WebView
      // The proxy page has one URL for all forms, so only a new web view would run the new script.
      key={url}
      ref={ref}
      title={title}
      testID="hostedForm"
      source={fiservConfig ? { uri: url } : { uri: PROXY_URL, headers: WEB_VIEW_HEADERS }}
      scriptAfterLoad={fiservConfig ? fiservStartScript(fiservConfig, origins) : proxyStartScript(url, origins)}
      onMessage={receive}
      // A page that cannot load never speaks, and its screen would wait for ever.
      onError={(status) => onMessage({ hasNetworkFailed: true }, status)}
      scrollEnabled={false}
      style={styles.webView}
    />
  );
}

const styles = StyleSheet.create({
  // At full opacity some Android phones crash while the screen animates.
  webView: { minHeight: 50, opacity: 0.99 },
});
