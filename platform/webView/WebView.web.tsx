import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { randomUuid } from '../crypto/randomUuid';
import { type FramedPage, toMarkup } from './framedPage';
import { originOf } from './originOf';
import type { WebViewMessage, WebViewProps } from './WebViewProps';

/** For pages that the iframe can't load itself (see `isLoadedByFrame`). */
async function loadPage(source: WebViewProps['source'], signal: AbortSignal): Promise<FramedPage> {
  const secret = randomUuid();
  if ('html' in source) return { html: source.html, url: source.baseUrl ?? '', secret };
  const response = await fetch(source.uri, { headers: source.headers, signal });
  if (!response.ok) throw new Error(`The page answered ${response.status}`);
  return { html: await response.text(), url: response.url, secret };
}

function toMessage({ data, origin }: MessageEvent, page?: FramedPage): WebViewMessage {
  // `page.secret` identifies the page, because the event's `origin` is "null" for this sandboxed iframe.
  if (page && data?.secret === page.secret) return { data: data.text, origin: originOf(page.url) };
  return { data: typeof data === 'string' ? data : JSON.stringify(data), origin };
}

/**
 * From a message `{ "openUrl": "https://…" }`, which the sandbox' pages send, because the app can't intercept an
 * iframe's navigation.
 */
function requestedUrl(text: string): string | undefined {
  try {
    const { openUrl } = JSON.parse(text);
    return typeof openUrl === 'string' ? openUrl : undefined;
  } catch {
    return undefined;
  }
}

type FrameProps = WebViewProps & { onMove: (uri: string) => void };

function Frame({ source, onMessage, shouldOpen, onMove, onLoadEnd, onError, title, ...props }: FrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [page, setPage] = useState<FramedPage>();
  const isFilled = useRef(false);
  // If possible, the iframe loads the URL, so that the page has its cookies. `scriptBeforeLoad` can't run there.
  const isLoadedByFrame = 'uri' in source && !source.headers && !props.scriptAfterLoad;

  const load = useEffectEvent((signal: AbortSignal) => {
    if (isLoadedByFrame) return;
    loadPage(source, signal).then(setPage, () => {
      if (signal.aborted) return;
      onError?.();
      onLoadEnd?.();
    });
  });

  const relay = useEffectEvent((event: MessageEvent) => {
    if (!event.source || event.source !== frame.current?.contentWindow) return;
    const message = toMessage(event, page);
    const url = shouldOpen && requestedUrl(message.data);
    if (!url) onMessage?.(message);
    else if (shouldOpen(url) && originOf(url) !== 'null') onMove(url);
  });

  useEffect(() => {
    const mounted = new AbortController();
    load(mounted.signal);
    addEventListener('message', (event) => relay(event), { signal: mounted.signal });
    return () => mounted.abort();
  }, []);

  function handleLoad() {
    if (!page || isFilled.current) return onLoadEnd?.();
    isFilled.current = true;
    frame.current?.contentWindow?.postMessage(toMarkup(page, props), '*');
  }

  const content = isLoadedByFrame
    ? // No `allow-top-navigation`, so that a foreign page can't replace the app.
      { src: source.uri, sandbox: 'allow-scripts allow-forms allow-same-origin allow-popups' }
    : // `srcDoc` fails, because the content security policy forbids inline scripts. So framed.html shows the HTML.
      page && { src: '/framed.html', sandbox: 'allow-scripts allow-forms' };
  if (!content) return null;

  const scrolling = props.scrollEnabled === false ? 'no' : undefined;
  return <iframe ref={frame} title={title} onLoad={handleLoad} scrolling={scrolling} style={FILL} {...content} />;
}

const FILL = { flex: 1, minHeight: 0, border: 0 };

export function WebView({ ref, style, testID, ...props }: WebViewProps) {
  const [loads, setLoads] = useState(0);
  const [move, setMove] = useState<{ from: string; uri: string }>();
  const from = JSON.stringify(props.source);
  const source = move?.from === from ? { uri: move.uri } : props.source;

  useImperativeHandle(ref, () => ({ reload: () => setLoads((count) => count + 1) }));

  return (
    <View style={[{ flex: 1 }, style]} testID={testID}>
      <Frame
        key={JSON.stringify([loads, source])}
        {...props}
        source={source}
        onMove={(uri) => setMove({ from, uri })}
      />
    </View>
  );
}
