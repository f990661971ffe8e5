/*
 * Moves the store drawer between map and list, by a drag or by a button in the header. `view`
 * holds the settled position, while `translateValue` holds the live one. A drag changes only the
 * animated value; on release the nearer view is chosen, and an effect springs the drawer there.
 * The header button sets `view` and uses the same effect. With the delivery tab active, the button
 * is removed and the effect doesn't move the drawer.
 */
import { EOrderOption } from '@corvane/core';
import { isBrowser } from '@corvane/platform';
import { HeaderButtonRight, type IconName, useEventCallback } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useEffect, useLayoutEffect, useState } from 'react';
import { Animated, Keyboard, PanResponder, type PanResponderGestureState } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { mapHeightRelativeToTheScreen } from '../layout';

enum ELocationsViewTypes {
  MAP = 'MAP',
  LIST = 'LIST',
}

const { MAP, LIST } = ELocationsViewTypes;

/** The drawer's distance from the search bar in each view. */
const OFFSETS = { [LIST]: 0, [MAP]: mapHeightRelativeToTheScreen };

const brandedMapIcon = byBrand<IconName>({ [BRAND_IDS.Nobix]: 'map-undivided' }, 'map');

const snap = (position: Animated.Value, view: ELocationsViewTypes) =>
  Animated.spring(position, { toValue: OFFSETS[view], friction: 8, useNativeDriver: !isBrowser }).start();

/** Also adds the header's button that switches between map and list. */
export function useLocationListAnimation(activeTab: EOrderOption) {
  const navigation = useNavigation();
  const [view, setView] = useState(MAP);
  const [translateValue] = useState(() => new Animated.Value(OFFSETS[MAP]));
  const hasDrawer = activeTab !== EOrderOption.DELIVERY;

  useEffect(() => {
    if (hasDrawer) snap(translateValue, view);
  }, [hasDrawer, translateValue, view]);

  // The button is built again whenever `view` changes, since its icon, label and press handler all
  // depend on it. The layout effect updates the header before the screen is painted.
  useLayoutEffect(() => {
    const toggle: StackNavigationOptions['headerRight'] = ({ tintColor }) => (
      <HeaderButtonRight
        iconName={view === MAP ? 'list' : brandedMapIcon}
        iconColor={tintColor}
        accessibilityLabel={t(view === MAP ? 'common.listView' : 'common.mapView')}
        testID={view === MAP ? 'moreMenuButton' : 'locationMapPinButton'}
        onPress={() => setView(view === MAP ? LIST : MAP)}
      />
    );
    navigation.setOptions({ headerRight: hasDrawer ? toggle : undefined });
  }, [hasDrawer, navigation, view]);

  // A change of state would render the whole screen at each move.
  const drag = useEventCallback((_event: unknown, { dy }: PanResponderGestureState) =>
    translateValue.setValue(Math.min(Math.max(OFFSETS[view] + dy, OFFSETS[LIST]), OFFSETS[MAP])),
  );

  const release = useEventCallback((_event: unknown, { dy }: PanResponderGestureState) => {
    // With a map height of 400, a drag up by 150 from the map ends at 250, above the half of 200,
    // so the map stays. A drag by 250 ends at 150 and opens the list.
    const nearest = OFFSETS[view] + dy > OFFSETS[MAP] / 2 ? MAP : LIST;
    // Setting the same view again wouldn't run the effect, and the drawer would stay where the
    // finger left it. So it springs back from here.
    if (nearest === view) snap(translateValue, view);
    else setView(nearest);
  });

  // Created once, so that a render in the middle of a drag doesn't replace the responder and lose
  // its gesture. The handlers therefore have to read the current `view` through
  // `useEventCallback`.
  const [panResponder] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // Refuses to hand the drag to another view that asks for it. The system can still end the
      // gesture, and `onPanResponderTerminate` then settles the drawer like a normal release.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => Keyboard.dismiss(),
      onPanResponderMove: drag,
      onPanResponderRelease: release,
      onPanResponderTerminate: release,
    }),
  );

  return { panResponder, translateValue };
}
