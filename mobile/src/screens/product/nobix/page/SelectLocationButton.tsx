import { EOrderOption } from '@corvane/core';
import { ParagraphHint, PrimaryButton } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../../locales/t';
import { centred } from '../../../../theme/textStyle';
import { openStoreList } from '../../../../utils/stores/openLocations';

type Props = {
  /** True if the product is unavailable. If false, a hint asks the customer to choose a restaurant first. */
  isSelectNewLocation: boolean;
  /**
   * True if no restaurant is chosen, or if the chosen one sells no size of the product. If false, the button is
   * disabled.
   */
  areAllSizesUnavailable: boolean;
};

/**
 * Opens the list of restaurants. Disabled, and labelled "Add to bag", if the restaurant has the product in another size
 * or at other hours.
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
