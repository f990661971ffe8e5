import { EOrderOption } from '@corvane/core';
import { ParagraphHint, PrimaryButton } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../../locales/t';
import { centred } from '../../../../theme/textStyle';
import { openStoreList } from '../../../../utils/stores/openLocations';

type Props = {
  /**
   * True if the product is unavailable, for example sold out. If false, no restaurant is chosen, and the button asks
   * the customer to choose one.
   */
  isSelectNewLocation: boolean;
  /** True if all sizes are sold out, or if no restaurant is chosen. Only then is the button enabled. */
  areAllSizesUnavailable: boolean;
};

/** Shown instead of the button bar if the product is unavailable, or if no restaurant is chosen. */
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
