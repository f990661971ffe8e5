import type { BagLine, ChildLine, MenuProducts, SelectedModifierGroup } from '@corvane/core';
import { inDollars } from '@corvane/format';
import { Divider, Icon, ParagraphHint, ParagraphSmall, ParagraphSmallStrong, ProductCard } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { LINE_EQUALITY } from '../../../config/constants/bag';
import { ADDONS_ENABLED } from '../../../config/features/bag';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { UnderlinedButton } from '../../../theme/shared/appButtons';
import { openBag } from '../../../utils/navigation/openTab';
import { lacksChoice } from '../../../utils/product/groupRules';
import { lineById } from '../bagSelectors';
import { BagItemFooterRow } from '../lines/BagItemFooterRow';
import { BagUnavailableModifier } from '../lines/BagUnavailableModifier';
import { cardStyle } from '../lines/lineLook';
import { useOpenLine } from '../lines/useOpenLine';
import type { BagChange } from './bagChanges';

type Props = { change: BagChange; onAddonsRemoved: (lineItemId: number) => void };

/** Such a brand drops the unavailable add-ons at one press. The others open the product's page, as for a required choice. */
const removesAddons = isBrandIn(ADDONS_ENABLED);

function WhatChanged({ product, priceChanges, unavailableProducts, modifyingEnabled, missingChoices }: BagChange) {
  const isServed = !useAppSelector(select.bag.productsNotSoldAtChosenTime).includes(product.id ?? '');
  if (priceChanges) {
    const was = priceChanges.requestedPrice === undefined ? undefined : inDollars(priceChanges.requestedPrice);
    return (
      <View style={styles.note}>
        {was ? (
          <ParagraphSmall
            color="grey.6"
            textDecorationLine="line-through"
            aria-label={t('bag.wasPrice', { price: was })}
          >
            {was}
          </ParagraphSmall>
        ) : null}
        <ParagraphSmallStrong color="error.main">{inDollars(priceChanges.actualPrice)}</ParagraphSmallStrong>
      </View>
    );
  }
  if (unavailableProducts.length > 0) {
    return unavailableProducts.map(({ id, parentName, displayName }, position) => (
      <BagUnavailableModifier key={id ?? position} name={parentName ?? displayName} displayName={displayName} />
    ));
  }
  if (missingChoices?.length) {
    const groupName = missingChoices.map((choice) => choice.groupName).join(', ');
    return <ParagraphHint color="error.main">{t('menu.productDetails.chooseModifier', { groupName })}</ParagraphHint>;
  }
  if (!modifyingEnabled) {
    const reason = isServed ? t('bagChanges.notAvailable') : t('menu.productDetails.onlyAtCertainHours');
    return <ParagraphHint color="error.main">{reason}</ParagraphHint>;
  }
  return (
    <View style={styles.note}>
      <Icon name="check" size={14} color="common.black" />
      <ParagraphSmallStrong testID="addOnsRemovedLabel">{t('bagChanges.removedAddons')}</ParagraphSmallStrong>
    </View>
  );
}

type Unavailable = BagChange['unavailableProducts'];
type Customised = Pick<ChildLine, 'productId' | 'modifierGroups'>;

const isAvailable = (unavailable: Unavailable, { productId }: Customised) =>
  !unavailable.some(({ id }) => id === productId);

/** Also without what was chosen for a modifier. A group that loses its last modifier goes too. */
const filterUnavailableModifiers = (unavailable: Unavailable, groups?: SelectedModifierGroup[]) =>
  groups?.flatMap((group): SelectedModifierGroup | [] => {
    const modifiers = group.modifiers
      ?.filter((modifier) => isAvailable(unavailable, modifier))
      .map((modifier) => withoutUnavailableModifiers(unavailable, modifier));
    return modifiers?.length ? { ...group, modifiers } : [];
  });

const withoutUnavailableModifiers = <Part extends Customised>(unavailable: Unavailable, part: Part): Part =>
  part.modifierGroups
    ? { ...part, modifierGroups: filterUnavailableModifiers(unavailable, part.modifierGroups) }
    : part;

/** The children also lose their line ids, which the bag gives out anew. */
const filterChildItemsUnavailableModifiers = (unavailable: Unavailable, children?: ChildLine[]) =>
  children?.map(({ lineItemId: _, ...child }) => withoutUnavailableModifiers(unavailable, child));

/** The card of one change, with the actions that put its line right. */
export function BagChangesItem({ change, onAddonsRemoved }: Props) {
  const { lineItemId, product, unavailableProducts, modifyingEnabled } = change;
  const dispatch = useAppDispatch();
  const openLine = useOpenLine();

  const line = useAppSelector((state) => lineById(state, lineItemId));
  const name = product.displayName || (line?.displayName ?? '');
  const image = useAppSelector((state) => select.product.imageById(product.id)(state).image);
  const { price, type: priceType } = useAppSelector(select.product.lowestPrice(product.id));

  /** A line that has joined an equal one meanwhile can only be found in the bag. */
  const onLine = (action: (line: BagLine) => void) => () => (line ? action(line) : openBag());
  const remove = onLine(() => dispatch(slices.bag.actions.markItemsToRemove([lineItemId])));

  const removeAddons = onLine(({ productId, modifierGroups, childItems }) => {
    const choices = {
      modifierGroups: filterUnavailableModifiers(unavailableProducts, modifierGroups),
      childItems: filterChildItemsUnavailableModifiers(unavailableProducts, childItems),
    };
    const meta = { toastOptions: { isHidden: true }, ...LINE_EQUALITY };
    dispatch(slices.bag.actions.modifyBag({ lineItemId, productId, price, priceType, ...choices }, meta));
    onAddonsRemoved(lineItemId);
  });

  const products = useAppSelector(select.menu.products);
  const soldOut = unavailableProducts.map(({ id = '' }) => [id, { id, isAvailable: false }]);
  const menuWithout: MenuProducts = { ...products, ...Object.fromEntries(soldOut) };
  // A burger needs a bun.
  const dropsAddons = ![line, ...(line?.childItems ?? [])].some((part) => part && lacksChoice(part, menuWithout));
  const onModify = dropsAddons ? removeAddons : onLine(openLine);

  const needsAction = !modifyingEnabled || unavailableProducts.length > 0 || !!change.missingChoices?.length;
  return (
    <View role="group" aria-label={name} testID={`${name} - unavailable`} style={cardStyle}>
      <ProductCard
        displayName={name}
        image={image}
        titleColor={removesAddons ? 'grey.6' : undefined}
        accessibleTextProps={{ testID: `${name}Title - unavailable` }}
        accessibleImageProps={{ testID: `${name} - Image - unavailable` }}
        styles={PRODUCT_CARD}
      >
        <WhatChanged {...change} />
        {removesAddons && needsAction ? (
          <BagItemFooterRow
            removeFirst
            name={name}
            modifyLabel={dropsAddons ? t('bagChanges.removeAddons') : undefined}
            onModify={modifyingEnabled ? onModify : undefined}
            onRemove={remove}
          />
        ) : null}
      </ProductCard>

      {removesAddons ? null : (
        <View style={styles.footer}>
          <UnderlinedButton text={t('common.remove')} onPress={remove} style={styles.action} />
          {modifyingEnabled ? (
            <>
              <Divider vertical color="grey.4" />
              <UnderlinedButton
                text={t('menu.productDetails.modify').trim()}
                onPress={onLine(openLine)}
                style={styles.action}
              />
            </>
          ) : null}
        </View>
      )}
    </View>
  );
}

const PRODUCT_CARD = {
  row: { flexBasis: 'auto', alignItems: 'center' },
  image: { height: 70, resizeMode: 'contain' },
  titleContainer: { flexBasis: 'auto', gap: 2 },
} as const;

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  footer: { flexDirection: 'row', borderTopWidth: 1, borderColor: palette.grey[4] },
  action: { flex: 1 },
});
