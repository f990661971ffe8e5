import { useImperativeHandle, useRef, useState } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { os } from '../device/os';
import { originOf } from './originOf';
import type { WebViewProps } from './WebViewProps';

export function WebView(props: WebViewProps) {
  const {
    scriptBeforeLoad,
    scriptAfterLoad,
    onMessage,
    onError,
    shouldOpen,
    title,
    ref,
    keepsData = false,
    ...rest
  } = props;
  const view = useRef<NativeWebView>(null);
  // The view's `key`, so that React replaces the blank view after a crash of the page's process.
  const [endedProcesses, setEndedProcesses] = useState(0);
  const startAfresh = () => setEndedProcesses((count) => count + 1);

  useImperativeHandle(ref, () => ({ reload: () => view.current?.reload() }));

  return (
    <NativeWebView
      {...rest}
      key={endedProcesses}
      ref={view}
      accessibilityLabel={title}
      // Otherwise, the app can crash while a screen with a web view animates.
      androidLayerType={os === 'android' ? 'software' : undefined}
      // On Android, `incognito` deletes the cookies of the whole app whenever a web view opens.
      incognito={os === 'ios' && !keepsData}
      sharedCookiesEnabled={keepsData}
      // On iPhones, cookies and storage need the cache. On Android, the newest page needs it off.
      cacheEnabled={os === 'ios' && keepsData}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      injectedJavaScriptBeforeContentLoaded={scriptBeforeLoad}
      injectedJavaScript={scriptAfterLoad}
      onMessage={({ nativeEvent }) => onMessage?.({ data: nativeEvent.data, origin: originOf(nativeEvent.url) })}
      onShouldStartLoadWithRequest={({ url }) => shouldOpen?.(url) ?? true}
      onError={() => onError?.()}
      onHttpError={({ nativeEvent }) => onError?.(nativeEvent.statusCode)}
      onContentProcessDidTerminate={startAfresh}
      onRenderProcessGone={startAfresh}
    />
  );
}
