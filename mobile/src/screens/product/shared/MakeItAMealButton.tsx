import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { colors } from '../../../theme/colors/colors';
import { OutlinedButton } from '../../../theme/shared/appButtons';

type Props = {
  onPress: () => void;
  /** Greys the text. The button still works, because the meal has its own quantity limit. */
  looksDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function MakeItAMealButton({ onPress, looksDisabled, style }: Props) {
  return (
    <OutlinedButton
      text={t('menu.productDetails.makeItAMeal')}
      testID="PDP Make It A Meal"
      onPress={() => onPress()}
      textStyle={[styles.text, looksDisabled && styles.greyed]}
      style={style}
    />
  );
}

const styles = StyleSheet.create({
  text: byBrand({ [BRAND_IDS.Mervos]: { fontSize: 12 } }, {}),
  greyed: { color: colors.outlinedBtnDisabledText },
});
