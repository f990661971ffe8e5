import { PriceButton } from '@corvane/ui-kit';
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import {
  LARGE_BUTTON_HEIGHT,
  SCREEN_HORIZONTAL_PADDING,
  TAB_BAR_PADDING_BOTTOM,
} from '../../../config/constants/layout';
import { ComponentToHideProductPrice, useHideProductPrice } from '../../../hooks/experiments/useHideProductPrice';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { MakeItAMealButton } from './MakeItAMealButton';
import { QuantifierStepper } from './QuantifierStepper';
import type { ProductQuantifier } from './useProductQuantifier';

type Props = {
  actionText: string;
  onActionPress: () => void;
  isOnActionDisabled: boolean;
  price?: number;
  /** Shown instead of `price`. 0 is shown as "free". */
  discountPrice?: number;
  quantifier?: ProductQuantifier;
  /** If missing, the bar has no "Make it a Meal" button. */
  onUpgradePress?: () => void;
};

/** For Mervos and ZAQ only. */
export function ProductDetailsButtonGroup(props: Props) {
  const { actionText, onActionPress, isOnActionDisabled, price, discountPrice, quantifier, onUpgradePress } = props;
  const hidesPrice = useHideProductPrice(ComponentToHideProductPrice.ButtonGroup);
  const insets = useSafeAreaInsets();
  const isAboveTabBar = use(BottomTabBarHeightContext) !== undefined;

  const shownPrice = discountPrice === 0 ? t('common.free') : (discountPrice ?? price);
  const hasStepper = !!quantifier?.isProductQuantifierEnabled;
  const isNarrow = hasStepper || !!onUpgradePress;

  return (
    <View style={[styles.bar, { paddingBottom: TAB_BAR_PADDING_BOTTOM + (isAboveTabBar ? 0 : insets.bottom) }]}>
      {onUpgradePress ? (
        <MakeItAMealButton
          looksDisabled={isOnActionDisabled && isBrandIn(BRAND_IDS.Mervos)}
          onPress={onUpgradePress}
          // With a stepper, this button gets its own row, because three controls don't fit side by side on a phone.
          style={hasStepper ? styles.ownRow : styles.button}
        />
      ) : null}
      {quantifier ? <QuantifierStepper quantifier={quantifier} /> : null}
      <PriceButton
        text={actionText}
        price={hidesPrice ? undefined : shownPrice}
        isDisabled={isOnActionDisabled}
        testID={`PDP ${actionText} - $${price ?? ''} `}
        onPress={() => onActionPress()}
        textStyle={styles.price}
        style={[styles.button, isNarrow && styles.stacked]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 10,
    rowGap: 6,
    paddingTop: 6,
    ...byBrand(
      { [BRAND_IDS.ZAQ]: { paddingHorizontal: 10, backgroundColor: palette.common.black } },
      { paddingHorizontal: SCREEN_HORIZONTAL_PADDING, backgroundColor: palette.common.white },
    ),
  },
  button: { flex: 1, height: LARGE_BUTTON_HEIGHT, paddingHorizontal: 8 },
  ownRow: { width: '100%', height: 44 },
  stacked: { flexDirection: 'column-reverse' },
  price: { lineHeight: 22 },
});
