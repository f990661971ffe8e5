import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useColor } from '../theme/themeHooks';
import type { PullToRefreshProps } from './PullToRefreshProps';
import { watchPulls } from './watchPulls';

const FULL_PULL = 100;
const DISC_SIZE = 40;
const DISC_TRAVEL = 24;

/** React Native renders a scroll view's `refreshControl` around it, and passes the scroll view as `children`. */
export function PullToRefresh(props: PullToRefreshProps) {
  const { refreshing, onRefresh, enabled = true, tintColor, progressViewOffset = 0, testID, children } = props;
  const color = useColor('primary.main');
  const anchor = useRef<HTMLDivElement>(null);
  const [distance, setDistance] = useState(0);

  const handleRelease = useEffectEvent((pulled: number) => {
    setDistance(0);
    if (pulled >= FULL_PULL && !refreshing) onRefresh?.();
  });

  useEffect(() => {
    const scroller = anchor.current?.nextElementSibling;
    if (!enabled || !(scroller instanceof HTMLElement)) return;
    return watchPulls(scroller, setDistance, (pulled) => handleRelease(pulled));
  }, [enabled]);

  const progress = refreshing ? 1 : Math.min(distance / FULL_PULL, 1);
  // Don't wrap `children`: the effect above looks for the scroll view right after the anchor.
  return (
    <>
      <div ref={anchor} style={{ position: 'relative', zIndex: 1, width: '100%', height: 0, pointerEvents: 'none' }}>
        {progress > 0 ? (
          <View
            testID={testID}
            aria-hidden={!refreshing}
            style={[styles.disc, { opacity: progress, top: progressViewOffset + DISC_TRAVEL * progress }]}
          >
            <ActivityIndicator
              aria-label="Refreshing"
              animating={refreshing}
              hidesWhenStopped={false}
              color={tintColor ?? color}
              style={{ transform: [{ rotate: `${distance * 3}deg` }] }}
            />
          </View>
        ) : null}
      </div>
      {children}
    </>
  );
}

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    left: '50%',
    marginLeft: -DISC_SIZE / 2,
    width: DISC_SIZE,
    height: DISC_SIZE,
    borderRadius: DISC_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
});
