import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { AnimationPlayerProps } from './AnimationPlayerProps';

const FILL = { width: '100%', height: '100%', display: 'flex' } as const;

// Use the light build, because it can't run scripts from animation files.
const importPlayer = () => import('lottie-web/build/player/lottie_light');

/** If the content loads earlier, the player isn't even downloaded. */
const SPINNER_DELAY_MS = 400;

/** Safari has no `requestIdleCallback`. */
const whenIdle = (run: () => void) => ('requestIdleCallback' in window ? requestIdleCallback(run) : run());

export function AnimationPlayer({ source, loop = false, resizeMode, onLoaded, onFinish }: AnimationPlayerProps) {
  const box = useRef<HTMLDivElement>(null);
  const reportLoaded = useEffectEvent(() => onLoaded?.());
  const reportFinish = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isShown = true;

    async function play() {
      const { default: player } = await importPlayer();
      if (!isShown || !box.current) return;
      animation = player.loadAnimation({
        container: box.current,
        // Pass a copy, because the player changes the object, and `source` may be played again.
        animationData: JSON.parse(JSON.stringify(source)),
        loop,
        rendererSettings: { preserveAspectRatio: resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet' },
      });
      animation.addEventListener('DOMLoaded', () => reportLoaded());
      animation.addEventListener('complete', () => reportFinish());
    }

    function giveUp(error: unknown) {
      console.warn('An animation could not be played.', error);
      if (isShown) reportFinish();
    }

    const start = () => void (isShown && play().catch(giveUp));
    const timer = loop ? setTimeout(() => whenIdle(start), SPINNER_DELAY_MS) : setTimeout(start);
    return () => {
      isShown = false;
      clearTimeout(timer);
      animation?.destroy();
    };
  }, [source, loop, resizeMode]);

  return <div ref={box} style={FILL} />;
}
