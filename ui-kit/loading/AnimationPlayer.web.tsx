import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { AnimationPlayerProps } from './AnimationPlayerProps';

const FILL = { width: '100%', height: '100%', display: 'flex' } as const;

// Fetched with the first animation, not at start-up. The light build runs no script found in an animation.
const importPlayer = () => import('lottie-web/build/player/lottie_light');

/** A wait that ends sooner than this is over before anybody misses its spinner, and starting the player prolongs it. */
const SPINNER_DELAY_MS = 400;

/** A page that is busy is about to show its result. Not every browser tells. */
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
        // The player writes into the record it is given.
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
