import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { os } from '../device/os';
import { originOf } from './originOf';
import type { WebViewProps } from './WebViewProps';

export function WebView(props: WebViewProps) {
  const { scriptBeforeLoad, scriptAfterLoad, onMessage, shouldOpen, title, ref, ...rest } = props;
  const view = useRef<NativeWebView>(null);

  useImperativeHandle(ref, () => ({ reload: () => view.current?.reload() }));

  return (
    <NativeWebView
      {...rest}
      ref={view}
      accessibilityLabel={title}
      // Hardware layers crash some Android phones while a screen with a web view animates.
      androidLayerType={os === 'android' ? 'software' : undefined}
      // iOS then stores nothing of the pages. Android does, until `clearWebData`.
      incognito
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      injectedJavaScriptBeforeContentLoaded={scriptBeforeLoad}
      injectedJavaScript={scriptAfterLoad}
      onMessage={({ nativeEvent }) => onMessage?.({ data: nativeEvent.data, origin: originOf(nativeEvent.url) })}
      onShouldStartLoadWithRequest={({ url }) => shouldOpen?.(url) ?? true}
    />
  );
}
