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
  // Counts how often the page's process was killed or has crashed. The count is the view's `key`, so React replaces the
  // blank view.
  const [endedProcesses, setEndedProcesses] = useState(0);
  const startAfresh = () => setEndedProcesses((count) => count + 1);

  useImperativeHandle(ref, () => ({ reload: () => view.current?.reload() }));

  return (
    <NativeWebView
      {...rest}
      key={endedProcesses}
      ref={view}
      accessibilityLabel={title}
      // On Android, render the web view in software. Otherwise, the app can crash while a screen with a web view
      // animates.
      androidLayerType={os === 'android' ? 'software' : undefined}
      // Don't use `incognito` on Android. There, it deletes the cookies of the whole app whenever a web view opens.
      incognito={os === 'ios' && !keepsData}
      sharedCookiesEnabled={keepsData}
      // On iPhones, the page's cookies and storage are kept only if the cache is on. On Android, turn the cache off to
      // load the newest page.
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
