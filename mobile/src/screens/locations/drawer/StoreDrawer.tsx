/*
 * Draws the sheet that holds the list of restaurants and slides over the map. The parent owns
 * `translateValue` and `panResponder`: the value moves the whole drawer, and the touch handlers
 * sit only on the handle, so that the list below can scroll by itself. For one brand, the same
 * value also drives rounded corners and a line at the top.
 */
import { Divider, GradientWrapper } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { Animated, type PanResponderInstance, StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { palette } from '../../../theme/colors/palette';
import { mapHeightRelativeToTheScreen } from '../layout';

type StoreDrawerProps = { translateValue: Animated.Value; panResponder: PanResponderInstance; children: ReactNode };

const HANDLE_HEIGHT = 20;
const SHADE = ['rgba(0,0,0,0.05)', 'rgba(255, 255, 255, 0)'];

const isSheet = isBrandIn(BRAND_IDS.Nobix);

/** The customer can drag this list of restaurants over the map. */
export function StoreDrawer({ translateValue, panResponder, children }: StoreDrawerProps) {
  // Zero means that the drawer covers the map, and the full map height means that the map is free.
  // The middle stop lets an effect end halfway.
  const inputRange = [0, mapHeightRelativeToTheScreen / 2, mapHeightRelativeToTheScreen];
  const along = (outputRange: number[]) =>
    translateValue.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  // The corners are square when the drawer is fully up. With a map height of 400, an offset of 100
  // gives a radius of 4, and the top line, which fades out by 200, has an opacity of 0.5.
  const radius = along([0, 8, 16]);
  const corners = isSheet ? { borderTopLeftRadius: radius, borderTopRightRadius: radius } : undefined;

  return (
    <Animated.View style={[styles.drawer, corners, { transform: [{ translateY: translateValue }] }]}>
      <View {...panResponder.panHandlers} testID="storeListSwipableArea" hitSlop={{ bottom: 10 }} style={styles.handle}>
        <Divider color="grey.4" style={styles.grip} />
      </View>
      {children}
      {isSheet ? (
        <>
          <Animated.View style={[styles.topLine, { opacity: along([1, 0, 0]) }]} />
          <GradientWrapper colors={SHADE} style={styles.shade} />
        </>
      ) : null}
    </Animated.View>
  );
}

/**
 * These decorations lie over the drawer's content, so they must let touches through.
 */
const across = { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' } as const;

const styles = StyleSheet.create({
  drawer: { position: 'absolute', inset: 0, backgroundColor: palette.common.white },
  handle: {
    height: HANDLE_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: isSheet ? 0 : 1,
    borderTopColor: palette.grey[4],
    zIndex: 1,
    userSelect: 'none',
  },
  grip: isSheet ? { width: 60, height: 4, borderRadius: 2 } : { width: 55, height: 3 },
  topLine: { ...across, top: 0, height: 1, backgroundColor: palette.grey[3] },
  shade: { ...across, top: HANDLE_HEIGHT, height: 8, padding: 0 },
});
