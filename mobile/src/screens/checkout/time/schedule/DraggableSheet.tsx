/*
 * Shows its children in a panel at the bottom of the window that can be dragged down by its handle
 * to close it. One animated offset holds the panel's position: the slide at the start, the finger
 * and the spring back all write to it. The sheet does not hide itself. Dragging, keys,
 * accessibility actions and the modal's close request all end in `onDismiss`, and the parent
 * decides what follows.
 */
import { isBrowser } from '@corvane/platform';
import { NativeModal, useEventCallback } from '@corvane/ui-kit';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, PanResponder, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MODAL_OPACITY } from '../../../../config/constants/layout';
import { t } from '../../../../locales/t';
import { hexToRGB } from '../../../../theme/colors/hexToRGB';
import { palette } from '../../../../theme/colors/palette';

/**
 * `Animated` has no native driver in browsers.
 */
const useNativeDriver = !isBrowser;
/** A share of the window's height. A longer drag closes the sheet. */
const CLOSING_TRAVEL = 0.3;
/**
 * Used for both the CSS animation and `Animated`, so the slide takes equally long on each
 * platform.
 */
const SLIDE_MS = 300;

/** For browsers, where `Animated` would stop the sheet on its way until all of its rows have rendered. */
const cssSlide = {
  animationKeyframes: [{ from: { transform: 'translateY(100%)' } }],
  animationDuration: `${SLIDE_MS}ms`,
  animationTimingFunction: 'ease-in-out',
};

function createDrag(height: number, dismiss: () => void) {
  // An offset of the full window height puts the panel below the visible area, from where it
  // slides up. In browsers it starts in place, because the CSS animation does the slide.
  const offset = new Animated.Value(isBrowser ? 0 : height);
  const springBack = () => Animated.spring(offset, { toValue: 0, tension: 70, friction: 10, useNativeDriver }).start();

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    // Upward movement counts as 0, so the panel cannot be lifted off the bottom edge.
    onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(0, dy)),
    // In a window 800 high the limit is 240: letting go after 250 closes the sheet, after 200 it
    // springs back. A gesture that something else takes over springs back at any distance.
    onPanResponderRelease: (_, { dy }) => (dy > height * CLOSING_TRAVEL ? dismiss() : springBack()),
    onPanResponderTerminate: springBack,
  });
  return { offset, panHandlers };
}

type Props = { testID: string; title: string; onDismiss: () => void; children: ReactNode };

/** For keyboards and screen readers, the handle is a button. */
export function DraggableSheet({ testID, title, onDismiss, children }: Props) {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // The drag below is created once and keeps this function as long as the sheet exists, so it must
  // not be tied to the `onDismiss` of the first render.
  const dismiss = useEventCallback(onDismiss);
  // The state's initializer runs once, so a render in the middle of a drag does not replace the
  // offset or the handlers. The closing distance therefore keeps the window height of the first
  // render.
  const [{ offset, panHandlers }] = useState(() => createDrag(height, dismiss));

  useEffect(() => {
    if (!isBrowser) Animated.timing(offset, { toValue: 0, duration: SLIDE_MS, useNativeDriver }).start();
    // Stops a slide or spring that is still running when the sheet goes away.
    return () => offset.stopAnimation();
  }, [offset]);

  const onKeyDown = ({ key }: { key: string }) => (key === 'Enter' || key === ' ') && dismiss();

  return (
    <NativeModal testID={testID} aria-label={title} closesOnBack={isBrowser} onRequestClose={dismiss}>
      <View style={styles.backdrop} onAccessibilityEscape={dismiss}>
        <Animated.View style={[styles.panel, { paddingBottom: bottom, transform: [{ translateY: offset }] }]}>
          <View
            {...panHandlers}
            {...(isBrowser && { onKeyDown })}
            accessible
            role="button"
            tabIndex={0}
            accessibilityLabel={t('common.close')}
            accessibilityActions={[{ name: 'activate' }]}
            onAccessibilityAction={dismiss}
            testID="storeListSwipableArea"
            style={styles.strip}
          >
            <View style={styles.handle} />
          </View>
          {children}
        </Animated.View>
      </View>
    </NativeModal>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'flex-end',
    backgroundColor: hexToRGB(palette.common.black, MODAL_OPACITY),
  },
  panel: {
    height: '78%',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: palette.common.white,
    ...(isBrowser && cssSlide),
  },
  strip: { height: 36, alignItems: 'center', justifyContent: 'center', userSelect: 'none', outlineWidth: 0 },
  handle: { width: 44, height: 5, borderRadius: 3, backgroundColor: palette.grey[4] },
});
