import { type AnyModifierGroup, isEmptyRecord, type SauceVariant } from '@corvane/core';
import { Checkbox, ParagraphHint } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { handleCustomWingAnalytics } from '../../../../analytics/events/modifications';
import type { SelectionHandler } from '../../../../hooks/product/useModifiersHandler';
import { t } from '../../../../locales/t';
import { font, size } from '../../../../theme/textStyle';
import { moveToEnd } from '../../../../utils/product/changeSelection';
import { displayedItemPrice } from '../../../../utils/product/choicePrices';
import { createModifierItem } from '../../../../utils/product/modifierItems';
import { createPriceCaloriesString } from '../../../../utils/product/priceAndCalories';
import { extraSauceOf, isVariantChosen, sauceSwapsFor } from '../../../../utils/product/sauceRules';

type Props = { group: AnyModifierGroup; groups: readonly AnyModifierGroup[]; handler: SelectionHandler };

type BoxedVariant = Exclude<SauceVariant, 'reg'>;

const ANALYTICS_NAMES = { onSide: 'On the side', extra: 'Extra' };

/** While one of the two boxes is checked, the other can't be checked. */
export function SauceBoxes({ group, groups, handler }: Props) {
  const { productGroupId: modifierGroupId, modifierItems = [] } = group;
  const selection = handler.modifiers;
  const extraSauce = extraSauceOf(groups);
  if (modifierItems.every(({ relatedItems }) => isEmptyRecord(relatedItems))) return null;

  function boxOf(variant: BoxedVariant, otherVariant: BoxedVariant) {
    const isChecked = isVariantChosen(group, selection, variant);
    const swaps = sauceSwapsFor(group, selection, variant);
    const disabled = swaps.length === 0 || (!isChecked && isVariantChosen(group, selection, otherVariant));

    function onPress() {
      // Another group may still need the menu item that charges for extra sauce, because all groups share it.
      const isChargedForOtherGroup = groups.some(
        (other) => other !== group && isVariantChosen(other, selection, 'extra'),
      );
      if (variant === 'extra' && extraSauce && !isChargedForOtherGroup) {
        const extraSauceItem = createModifierItem(extraSauce.item, { productGroupId: extraSauce.groupId });
        // `useZaqSelection` would adjust the charge, too, but only these functions log the change to analytics.
        if (isChecked) handler.remove(extraSauceItem);
        else handler.increment(extraSauceItem);
      }
      for (const { sauce, next } of swaps) {
        handler.replace({
          modifierGroupId,
          oldProductId: sauce.productId,
          newProductId: next.modifierProductId,
          quantity: sauce.quantity,
          price: next.defaultPrice ?? 0,
          sizeGroupId: next.sizeGroupId,
          modifierGroups: sauce.modifierGroups,
        });
        // If all sauces are removed, the last sauce still decides whether "on the side" is checked.
        handler.change((latest) => moveToEnd(latest, modifierGroupId, next.modifierProductId));
      }
      handleCustomWingAnalytics(`${group.displayName} - ${ANALYTICS_NAMES[variant]}`, !isChecked);
    }
    return { isChecked, disabled, onPress };
  }

  return (
    <View style={styles.boxes}>
      <ModifierGroupCheckbox
        label={t('menu.productDetails.onSide')}
        testName="sauce on side"
        {...boxOf('onSide', 'extra')}
      />
      {extraSauce ? (
        <ModifierGroupCheckbox
          label={t('menu.productDetails.extraSauce')}
          testName="extra sauce"
          price={displayedItemPrice(groups, selection, extraSauce.groupId, extraSauce.item)}
          {...boxOf('extra', 'onSide')}
        />
      ) : null}
    </View>
  );
}

type BoxProps = {
  label: string;
  testName: string;
  price?: number;
  isChecked: boolean;
  disabled: boolean;
  onPress: () => void;
};

function ModifierGroupCheckbox({ label, testName, price, isChecked, disabled, onPress }: BoxProps) {
  return (
    <View style={[styles.box, disabled && styles.faded]}>
      <Checkbox
        variant="CheckboxLarge"
        label={label}
        isActive={isChecked}
        disabled={disabled}
        onPress={onPress}
        hitSlop={10}
        testID={`${isChecked ? 'checkboxSelected' : 'checkbox'} - ${testName}`}
        styles={{ label: styles.label }}
      />
      {price ? (
        <ParagraphHint color="grey.6">
          {createPriceCaloriesString(price, undefined, { pricePrefix: '+ ' })}
        </ParagraphHint>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  faded: { opacity: 0.45 },
  boxes: { marginHorizontal: 20 },
  box: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  label: { ...font('link'), ...size(16, 20), marginLeft: 10 },
});
