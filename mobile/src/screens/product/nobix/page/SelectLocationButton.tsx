import { EOrderOption } from '@corvane/core';
import { ParagraphHint, PrimaryButton } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../../locales/t';
import { centred } from '../../../../theme/textStyle';
import { openStoreList } from '../../../../utils/stores/openLocations';

type Props = {
  /** True if the product is unavailable in this size or at this time. If false, no restaurant is chosen yet. */
  isSelectNewLocation: boolean;
  /** Enables the button. True if no restaurant is chosen, or if the chosen one has sold out all sizes. */
  areAllSizesUnavailable: boolean;
};

/** Replaces a product page's order buttons if the product is unavailable or no restaurant is chosen. */
export function SelectLocationButton({
  isSelectNewLocation: isProductUnavailable,
  areAllSizesUnavailable: isEnabled,
}: Props) {
  // If the customer only needs another size or order time, the disabled button says "Add to Bag".
  const unavailableText = isEnabled ? t('menu.productDetails.selectNewLocation') : t('common.addToBag');

  return (
    <View style={styles.bar}>
      {isProductUnavailable ? null : (
        <ParagraphHint testID="selectALocationFirst" style={centred}>
          {t('menu.productDetails.selectALocationFirst')}
        </ParagraphHint>
      )}
      <PrimaryButton
        text={isProductUnavailable ? unavailableText : t('navigation.header.defaultButtonTitle')}
        isDisabled={!isEnabled}
        testID="PDP Select Different Location"
        onPress={() => openStoreList({ expectedTab: EOrderOption.PICKUP })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 6, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 10 },
});
