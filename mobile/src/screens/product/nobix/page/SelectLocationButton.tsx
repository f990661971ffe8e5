import { EOrderOption } from '@corvane/core';
import { ParagraphHint, PrimaryButton } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../../locales/t';
import { centred } from '../../../../theme/textStyle';
import { openStoreList } from '../../../../utils/stores/openLocations';

type Props = {
  /** True if the product is unavailable. False if the customer only has to choose a restaurant, as a hint then says. */
  isSelectNewLocation: boolean;
  /** Enables the button. True if all sizes are sold out, or if no restaurant is chosen. */
  areAllSizesUnavailable: boolean;
};

/**
 * Opens the list of restaurants. Disabled if the chosen restaurant sells the product in another size or at other hours.
 */
export function SelectLocationButton({ isSelectNewLocation, areAllSizesUnavailable }: Props) {
  const soldOutText = areAllSizesUnavailable ? t('menu.productDetails.selectNewLocation') : t('common.addToBag');

  return (
    <View style={styles.bar}>
      {isSelectNewLocation ? null : (
        <ParagraphHint testID="selectALocationFirst" style={centred}>
          {t('menu.productDetails.selectALocationFirst')}
        </ParagraphHint>
      )}
      <PrimaryButton
        text={isSelectNewLocation ? soldOutText : t('navigation.header.defaultButtonTitle')}
        isDisabled={!areAllSizesUnavailable}
        testID="PDP Select Different Location"
        onPress={() => openStoreList({ expectedTab: EOrderOption.PICKUP })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 6, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 10 },
});
