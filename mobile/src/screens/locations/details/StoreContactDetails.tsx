/*
 * Shows a restaurant's phone number next to the link for directions. The raw phone value is used
 * twice: extracted digits decide whether the number is shown and are what gets dialled, while a
 * formatted version is the visible text. Both links share one text style, and the brand's icon
 * colour is passed on to the directions link.
 */
import type { StoreInfo } from '@corvane/core';
import { getPhoneNumberExtracted, getStorePhoneNumberFormatted } from '@corvane/format';
import { callNumber, Icon } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { logLocationContactDetails } from '../../../analytics/events/locations';
import { ELocationEvent } from '../../../analytics/vocabulary/parameterValues';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { colors } from '../../../theme/colors/colors';
import { UnderlinedButton } from '../../../theme/shared/appButtons';
import { font, size } from '../../../theme/textStyle';
import { LocationGetDirections } from '../directions/LocationGetDirections';

/**
 * Evaluated once, when the module loads. The directions link takes only the colour from here, so
 * its icon keeps its own default size.
 */
const contactDetailsIconProps = byBrand(
  {
    [BRAND_IDS.Mervos]: { size: 14, color: 'primary.light' },
    [BRAND_IDS.Nobix]: { size: 14, color: colors.primaryVariant },
  },
  { size: 18, color: colors.brown },
);

export function StoreContactDetails({ store }: { store: StoreInfo }) {
  const phone = store.contactDetails?.phone;
  // If no digits come out, the phone button is left out and the row holds only the directions
  // link.
  const digits = getPhoneNumberExtracted(phone);

  function call() {
    // The event is logged before the call starts, so it counts presses and not completed calls.
    logLocationContactDetails(ELocationEvent.CALL);
    void callNumber(digits);
  }

  return (
    <View style={styles.row}>
      {digits ? (
        <UnderlinedButton
          text={getStorePhoneNumberFormatted(phone)}
          testID="storeCallPhoneNumberButton"
          hitSlop={15}
          style={styles.phone}
          textStyle={styles.link}
          onPress={call}
        >
          <Icon name="phone" {...contactDetailsIconProps} />
        </UnderlinedButton>
      ) : null}
      <LocationGetDirections
        store={store}
        textStyle={styles.link}
        iconFill={contactDetailsIconProps.color}
        shouldLogOnPressGetDirectionsLink
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: 20,
    paddingVertical: 16,
  },
  phone: { flexDirection: 'row-reverse', gap: 5 },
  link: { ...font('button'), ...size(14, 16), marginBottom: 0 },
});
