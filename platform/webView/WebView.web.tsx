import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { WebViewProps } from './WebViewProps';

// Pages written for a phone's web view post through this object.
const BRIDGE = 'window.ReactNativeWebView={postMessage:(data)=>parent.postMessage(data,"*")};';

export function WebView({ source, scriptBeforeLoad = '', onMessage, onLoadEnd, title, style, testID }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  useEffect(() => {
    const relay = ({ source: sender, data, origin }: MessageEvent) => {
      if (sender !== frame.current?.contentWindow) return;
      onMessage?.({ data: typeof data === 'string' ? data : JSON.stringify(data), origin });
    };
    addEventListener('message', relay);
    return () => removeEventListener('message', relay);
  }, [onMessage]);

  const page =
    'uri' in source
      ? { src: source.uri }
      : { srcDoc: `<script>${BRIDGE}${scriptBeforeLoad}</script>${source.html}`, sandbox: 'allow-scripts allow-forms' };

  return (
    <View style={[{ flex: 1 }, style]} testID={testID}>
      <iframe ref={frame} title={title} onLoad={onLoadEnd} style={{ flex: 1, border: 0 }} {...page} />
    </View>
  );
}
