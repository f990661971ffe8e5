/*
 * Shows one eligible product of a deal's step as a selectable card, with a button for its
 * modifiers once it is chosen. The component holds no choice of its own: `choose` and `modify`
 * report to the deal flow, and the new `choice` comes back as a prop. Name, price and calories are
 * computed for the product as it would be in this deal, after the items of the earlier steps.
 */
import { EOfferType, isDeepEqual } from '@corvane/core';
import { EActiveElement, ModifierProductCard } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { logDealsSelectProduct } from '../../../analytics/events/deals';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_OFFER_TYPES } from '../../../config/features/offers';
import { EModalScreens } from '../../../config/navigation/routes';
import { useSectionedModifiers } from '../../../hooks/product/useSectionedModifiers';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { shadows } from '../../../theme/shadows';
import { UnderlinedButton } from '../../../theme/shared/appButtons';
import { DealPriceCalories } from './DealPriceCalories';
import type { Deal } from './dealStepConfigs';
import { toDealStepItem } from './dealStepItem';
import { canBeChosenFrom } from './eligibleItems';
import type { DealFlow } from './useDealFlow';

type Props = Pick<DealFlow, 'deal' | 'step' | 'choice' | 'earlier' | 'choose' | 'modify'> & { productId: string };

const CHECKMARK = { backgroundColor: palette.primary.main, tickColor: palette.common.white };

/** A price for several items together isn't shown on the card of a single item. */
const hasJointPrice = ({ type, applicability }: Deal) =>
  // At Mervos, a deal such as "Two for $3" contains the price of each item ($1.50).
  !isBrandIn(BRANDS_WITH_OFFER_TYPES) &&
  (applicability?.buyCount ?? 1) > 1 &&
  (type === EOfferType.SET_PRICE || type === EOfferType.BUY_X_GET_Y_SET_PRICE);

export function DealItem({ productId, deal, step, choice, earlier, choose, modify }: Props) {
  const navigation = useNavigation();
  // A chosen tile is described by its choice, which can be another size than `productId` and can
  // carry modifiers. For example, a tile for a medium shake shows the name, image and price of the
  // large one after that size was chosen. A tile that isn't chosen falls back to its plain
  // product.
  const own = choice ?? { id: productId };
  // The earlier items are passed along with this one, so that its price can depend on them. The
  // deep comparison avoids a render when the selector builds a new object with the same contents.
  const item = useAppSelector((state) => toDealStepItem(state, own, deal, step, [...earlier, own]), isDeepEqual);
  const { id, displayName } = item;
  const { image } = useAppSelector(select.product.imageById(id));
  const isDisabled = !useAppSelector((state) =>
    canBeChosenFrom(select.menu.products(state))(select.product.byId(id)(state)),
  );
  // The count includes this tile itself, hence more than 1. Two tiles named "Bone-In Wings" get
  // their sizes in brackets, whereas a single one keeps its plain name. A product without a size
  // name also stays plain.
  const hasNamesake = step.eligibleItems.filter((tile) => tile.displayName === displayName).length > 1;
  const canBeModified = useSectionedModifiers(id, item.selectedModifiers).length > 0;

  // Log the choice here, because logging at the press would miss preselected items.
  useEffect(() => {
    if (choice) logDealsSelectProduct({ displayName });
  }, [choice, displayName]);

  // `modify` is handed over as the callback, so changes made on the modifier page land in the deal
  // flow and return here through `choice`.
  const openModifiers = () =>
    navigation.navigate(EModalScreens.PRODUCT_MODIFY, {
      id,
      selectedModifiers: item.selectedModifiers,
      onModifiersChange: modify,
      checkmarkColors: CHECKMARK,
      activeActionItemStyle: styles.chosen,
    });

  // With a single eligible item there is nothing to select between, so the radio control is
  // hidden.
  return (
    <View>
      <ModifierProductCard
        title={hasNamesake && item.sizeName ? `${displayName} (${item.sizeName})` : displayName}
        imageUri={image}
        subtitle={
          <DealPriceCalories
            shortened
            onlyDiscountPrice={step.onlyRegularPrice}
            onlyCalories={hasJointPrice(deal)}
            regularPrice={item.totalDefaultPrice}
            dealPrice={item.totalPrice}
            calories={item.totalCalories}
          />
        }
        type={EActiveElement.radio}
        selected={!!choice}
        selectControlHidden={step.eligibleItems.length === 1}
        checkmarkColors={CHECKMARK}
        activeActionItemStyle={styles.chosen}
        disabled={isDisabled}
        onPress={() => choose(id)}
        style={[styles.card, isDisabled && styles.disabled]}
      />
      {choice && canBeModified ? (
        <UnderlinedButton text={t('bag.modifyProductTitle')} onPress={openModifiers} style={styles.modify} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 90, backgroundColor: palette.common.white, ...shadows.secondaryShadow },
  chosen: { borderColor: palette.primary.main },
  disabled: { opacity: 0.7 },
  modify: { alignSelf: 'flex-start', marginTop: 12 },
});
