import { WebView as NativeWebView } from 'react-native-webview';
import { os } from '../device/os';
import type { WebViewProps } from './WebViewProps';

const originOf = (url: string) => /^\w+:\/\/[^/?#]+/.exec(url)?.[0] ?? 'null';

export function WebView({ scriptBeforeLoad, onMessage, shouldOpen, title, ...rest }: WebViewProps) {
  return (
    <NativeWebView
      {...rest}
      accessibilityLabel={title}
      // Hardware layers crash some Android phones while a screen with a web view animates.
      androidLayerType={os === 'android' ? 'software' : undefined}
      sharedCookiesEnabled
      injectedJavaScriptBeforeContentLoaded={scriptBeforeLoad}
      onMessage={({ nativeEvent }) => onMessage?.({ data: nativeEvent.data, origin: originOf(nativeEvent.url) })}
      onShouldStartLoadWithRequest={({ url }) => shouldOpen?.(url) ?? true}
    />
  );
}
