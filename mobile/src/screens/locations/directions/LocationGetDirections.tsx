/*
 * Shows a link that starts directions to a restaurant. A press asks `useUserAvailableMaps` to look
 * for maps apps. If the hook then fills `availableApps`, the dialog appears next to the link, and
 * its buttons call the hook's `open` and `close`.
 */
import type { StoreInfo } from '@corvane/core';
import { type AnyStyle, Icon, SecondaryLink } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { logLocationContactDetails } from '../../../analytics/events/locations';
import { ELocationEvent } from '../../../analytics/vocabulary/parameterValues';
import { t } from '../../../locales/t';
import { storePosition } from '../../../utils/stores/storePosition';
import { MapsAppDialog } from './MapsAppDialog';
import { useUserAvailableMaps } from './useUserAvailableMaps';

type LocationGetDirectionsProps = {
  store: Pick<StoreInfo, 'contactDetails' | 'displayName'>;
  textStyle?: AnyStyle;
  iconFill?: string;
  iconSize?: number;
  shouldLogOnPressGetDirectionsLink?: boolean;
};

export function LocationGetDirections(props: LocationGetDirectionsProps) {
  const { store, textStyle, iconFill = 'common.black', iconSize = 14, shouldLogOnPressGetDirectionsLink } = props;
  const { availableApps, handleOpenMapsApps, open, close } = useUserAvailableMaps(store);
  // Directions need a destination, so the link is hidden without a position. This return must stay
  // below the hook, because React needs the same hooks to run in each render.
  if (!storePosition(store)) return null;

  function press() {
    // Logging is off unless the parent asks for it. It records the press itself, before any maps
    // app is found or chosen.
    if (shouldLogOnPressGetDirectionsLink) logLocationContactDetails(ELocationEvent.GET_DIRECTIONS);
    void handleOpenMapsApps();
  }

  return (
    <>
      <SecondaryLink
        text={t('orders.orderDetails.getDirections')}
        accessibilityLabel={t('storeLocation.locationGetDirections.getDirectionsAccessibilityLabels', {
          name: store.displayName ?? '',
        })}
        testID="storeGetDirectionsButton"
        hitSlop={8}
        throttleMS={500}
        style={styles.link}
        textStyle={textStyle}
        onPress={press}
      >
        <Icon name="link_out" size={iconSize} color={iconFill} />
      </SecondaryLink>
      {availableApps ? <MapsAppDialog apps={availableApps} onChoose={open} onDismiss={close} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  link: { flexShrink: 1, flexDirection: 'row-reverse', alignItems: 'center', gap: 5 },
});
