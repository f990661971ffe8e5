/*
 * Pairs each slot of a combo with the choice at the same position in `combo.selection`. A filled
 * slot works out its own stock state, and then shows a heading, a replace button, warnings and the
 * item. No choices are stored here: the replace and modify screens get callbacks of `combo`
 * through navigation, so an edit made there changes the combo's state and comes back as new props.
 */
import type { ChildLine, FilledChildSlot } from '@corvane/core';
import { DetailsHeader } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { EModalScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { UnderlinedButton } from '../../../theme/shared/appButtons';
import { lineAvailabilityOf } from '../../../utils/bag/lineProblems';
import { ProductWarningLabel } from '../shared/ProductWarningLabel';
import { SoldOutModifiersWarning } from '../shared/SoldOutModifiersWarning';
import { useProductDetailHeaders } from '../shared/useProductDetailHeaders';
import { ChildProductItem } from './ChildProductItem';
import type { Combo } from './useCombo';

/** Shows a card for each chosen item of a combo, such as the side and the drink. */
export function ChildProductsGroup({ combo }: { combo: Combo }) {
  // A slot without a choice has `null` in `selection`, and an empty `selection` gives `undefined`.
  // Both render nothing.
  return combo.slots.map((slot, position) => {
    const child = combo.selection[position];
    // The key comes from the slot and not from the chosen item, so replacing the item keeps the
    // same `Slot` mounted. The position keeps two slots with the same default product apart.
    const key = `${slot.defaultProductId}${position}`;
    return child ? <Slot key={key} combo={combo} slot={slot} position={position} child={child} /> : null;
  });
}

type SlotProps = { combo: Combo; slot: FilledChildSlot; position: number; child: ChildLine };

function Slot({ combo, slot, position, child }: SlotProps) {
  const navigation = useNavigation();
  const hasStore = useAppSelector((state) => !!select.user.store(state));
  const { getModifierGroupNameFromOptimizely } = useProductDetailHeaders();

  const { displayName: slotName = '', products } = slot;
  const isZaq = isBrandIn(BRAND_IDS.ZAQ);
  const title = `${t('menu.productDetails.your')} ${slotName}`;
  // With one product there is nothing to switch to. The same flag decides whether
  // `ChildProductItem` gets `onReplace`.
  const isReplaceable = products.length > 1 && hasStore;
  const stock = lineAvailabilityOf(child, useAppSelector(select.menu.products));
  const isSoldOut = stock === 'soldOut';

  // `replaceItem` needs a position as well as a product, so the slot's position travels along as
  // `groupIndex`.
  const replace = () =>
    navigation.navigate(EModalScreens.PRODUCT_CHANGE, {
      selectedChildProduct: child,
      products,
      groupIndex: position,
      groupName: slotName,
      onChildProductChange: combo.replaceItem,
      handleChildProductModify: combo.modifyItem,
    });

  const modify = () =>
    navigation.navigate(EModalScreens.PRODUCT_MODIFY, {
      id: child.productId,
      selectedModifiers: child.modifierGroups ?? [],
      modifiersTitle: slotName,
      // The modify screen passes back only the groups, so this closure adds the position that
      // `modifyItem` needs.
      onModifiersChange: (groups) => combo.modifyItem(position, groups),
    });

  // The summary is looked up by the item's place in `combo.childItems`, which leaves out empty
  // slots. For a selection of burger, `null`, drink, the drink has position 2 but index 1.
  // `indexOf` compares by identity, so `child` must be the very object from `selection`, not a
  // copy.
  return (
    <View style={styles.slot}>
      <View style={styles.header}>
        <DetailsHeader testID={`childProductDetails - ${slotName}`} style={styles.title}>
          {isZaq ? title : getModifierGroupNameFromOptimizely(slot.defaultProductId, title)}
        </DetailsHeader>
        {isReplaceable ? (
          <UnderlinedButton
            text={t('menu.productDetails.replace')}
            aria-label={`${t('menu.productDetails.replace')} ${slotName}`}
            testID={`${isZaq ? 'replaceButton' : 'replace'} - ${slotName}`}
            onPress={replace}
          />
        ) : null}
      </View>
      {isSoldOut ? (
        <ProductWarningLabel
          text={t('menu.productDetails.selectDifferentGroup', { groupName: slotName.toLowerCase() })}
        />
      ) : null}
      {stock === 'needsChange' && !isZaq && !combo.missingChoice ? (
        <SoldOutModifiersWarning
          productId={child.productId}
          selection={child.modifierGroups}
          onChange={(groups) => combo.modifyItem(position, groups)}
        />
      ) : null}
      <ChildProductItem
        item={child}
        slotName={slotName}
        summary={combo.summary.childItems[combo.childItems.indexOf(child)]}
        isSoldOut={isSoldOut}
        onReplace={isReplaceable ? replace : undefined}
        onModify={modify}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { marginTop: 20 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 44 },
  title: { flexShrink: 1 },
});
