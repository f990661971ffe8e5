/*
 * Lays out a product's page from picture to nutrition facts and decides which parts appear. Props
 * bring the ids, the selection and its handlers, while the store brings names, modifiers and the
 * customer's restaurant. The component first reduces these to a few flags, and the markup below
 * branches on them. `canOrder` is the main one: it opens the modifiers, the condiments and the
 * caller's button bar. Without it, the page explains what is missing or lists what is included.
 */
import type { MenuProduct } from '@corvane/core';
import { Divider, Paragraph, SecondaryButton, useToastOptions } from '@corvane/ui-kit';
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { logBackToTop } from '../../../../analytics/events/menu';
import { Condiments } from '../../../../components/condiments/Condiments';
import { AddFavoriteItem, type AddFavoriteItemProps } from '../../../../components/favorites/AddFavoriteItem';
import { AfterFirstPaint } from '../../../../components/screen/AfterFirstPaint';
import type { CondimentsState } from '../../../../hooks/product/useCondimentsState';
import type { SelectionHandler } from '../../../../hooks/product/useModifiersHandler';
import { t } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { ProductImageWithActions } from '../../shared/ProductImageWithActions';
import { ProductUnavailableMessageView } from '../../shared/ProductUnavailableMessageView';
import { checkAllSizesAvailability, productAvailabilityOf } from '../../shared/pageRules';
import { useLastKnownProduct } from '../../shared/useLastKnownProduct';
import { useProductDetailHeaders } from '../../shared/useProductDetailHeaders';
import { useShareSocial } from '../../shared/useShareSocial';
import { ProductTitleNobix, SubtitlesNobix, type SubtitlesNobixProps } from '../parts/headings';
import { NobixPageFrame } from '../parts/NobixPageFrame';
import { NutritionBlock } from '../parts/NutritionBlock';
import { useShouldShowSodiumWarning } from '../parts/sodium';
import { ModifiersSections } from '../tiles/ModifiersSections';
import { GroupSelectorListNobix } from './GroupSelectorListNobix';
import { IncludedItems } from './IncludedItems';
import { RewardsLink } from './RewardsLink';
import { SelectLocationButton } from './SelectLocationButton';

export type ProductDetailsProps = {
  /** The product whose picture and description are shown. */
  shownId: string;
  /** The product whose modifiers are shown. On a combo's pages, the item that the customer is changing. */
  includedModifiersProductId?: string;
  /** The title above the modifiers of a combo's item. By default, the item's name. */
  entreeTitle?: string;
  /**
   * If set, the included items come from the combo's slots, and the page leaves out the nutrition
   * block.
   */
  comboProductId?: string;
  displayName?: string;
  isAvailable: boolean;
  isOutOfHours: boolean;
  subtitles: SubtitlesNobixProps;
  /**
   * `selected` is a size, but `onPress` receives a product id. Leave `sizes` out for a product
   * that has no size selector.
   */
  sizes?: { products: Partial<MenuProduct>[]; selected?: string; onPress: (productId: string) => void };
  modifierHandlers: SelectionHandler;
  condiments: CondimentsState;
  /**
   * Decides only whether the sodium warning and its icons appear.
   */
  sodiumContent: number;
  /**
   * The heart also needs the `enableFavoriteItems` setting, so passing this doesn't guarantee that
   * it shows.
   */
  heart?: AddFavoriteItemProps;
  /** Leave this out if the bar at the bottom has the "Combo It" button. */
  onMakeComboPress?: () => void;
  /**
   * Hides the share icon and adds a second title, with the item's name, above the modifiers.
   */
  fromCombo?: boolean;
  /** The bar at the bottom. Only shown if the product can be ordered. */
  buttonGroup: ReactNode;
};

/** Also used to customize one item of a combo. */
export function ProductDetailsComponentNobix(props: ProductDetailsProps) {
  const { shownId, includedModifiersProductId: productId, comboProductId, displayName } = props;
  const { subtitles, sizes, modifierHandlers, condiments, heart, onMakeComboPress, fromCombo } = props;
  // Two ids are in play: `shownId` leads to the picture and description, `productId` to the
  // modifiers and nutrition. On a combo's pages they can differ, so don't swap them.
  const { description, productKind } = useLastKnownProduct(shownId);
  const { image } = useAppSelector(select.product.imageById(shownId));
  const { displayName: entreeName } = useAppSelector(select.product.byId(productId));
  const groups = useAppSelector(select.product.filledModifiers(productId));
  const products = useAppSelector(select.menu.products);
  // Reduced to a boolean inside the selector, so that other changes to the restaurant's data don't
  // redraw the page through this line.
  const hasStore = useAppSelector((state) => !!select.user.store(state));
  const takesOrders = useAppSelector(select.user.orderAheadAvailable);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const { enableFavoriteItems, enableExclusivePerksCTA } = useAppSelector(select.applicationConfig.configSelector);
  const { getProductNameFromOptimizely } = useProductDetailHeaders();
  const showsSodium = useShouldShowSodiumWarning(props.sodiumContent);
  const share = useShareSocial(shownId);
  // The context is undefined outside a tab navigator. Compare with undefined and not by
  // truthiness, since a height of 0 still means that there is a tab bar.
  const isAboveTabBar = use(BottomTabBarHeightContext) !== undefined;
  const toastOptions = useToastOptions({ useBottomCTAOffset: true, useTabBarOffset: isAboveTabBar });

  // An empty `entreeTitle` isn't replaced by the item's name, because `??` only replaces null and
  // undefined. The title is then left out.
  const itemName = fromCombo ? (props.entreeTitle ?? entreeName) : undefined;
  const isAnotherSizeAvailable = checkAllSizesAvailability(sizes?.products ?? [], products);
  // `isAnotherSizeAvailable` comes after the spread props so that the value worked out here
  // counts.
  const state = productAvailabilityOf({ ...props, isAnotherSizeAvailable });
  const isAvailable = state === 'orderable';
  // The two can differ: a product may be orderable while ordering ahead isn't available. The page
  // then shows `IncludedItems` in place of the modifiers.
  const canOrder = isAvailable && takesOrders;
  // With a restaurant and an orderable product there is no button. Without a restaurant the button
  // is enabled. With one, it is enabled for `soldOut` but disabled for the other unavailable
  // states, such as `otherHours`, where another restaurant isn't the only way out.
  const locationButton =
    hasStore && isAvailable ? null : (
      <SelectLocationButton
        isSelectNewLocation={!isAvailable}
        areAllSizesUnavailable={!hasStore || state === 'soldOut'}
      />
    );

  // The subtitles get a price only if the product is orderable. A missing default price counts as
  // 0, so it never marks a discount, while 5 against a price of 4 does. The size selector is
  // hidden for `otherHours`, since another size doesn't change the time. The divider needs its own
  // margin only when no unavailable message stands above it. The parts in `AfterFirstPaint` are
  // the long lower ones, so the picture and title needn't wait for them.
  return (
    <NobixPageFrame
      showsSodiumWarning={showsSodium}
      showsDisclaimer={hasStore && subtitles.calories !== undefined}
      onBackToTop={() => logBackToTop(displayName)}
      footer={canOrder ? props.buttonGroup : locationButton}
    >
      {heart && enableFavoriteItems ? (
        <View style={styles.heart}>
          <AddFavoriteItem {...heart} />
        </View>
      ) : null}
      <ProductImageWithActions
        image={image}
        onPress={share}
        hideShareIcon={fromCombo}
        isProductDiscounted={(subtitles.defaultPrice ?? 0) > (subtitles.price ?? 0)}
      />
      <ProductTitleNobix
        displayName={getProductNameFromOptimizely(productId, displayName)}
        shouldShowSodiumWarning={showsSodium}
      />
      <SubtitlesNobix {...subtitles} price={isAvailable ? subtitles.price : undefined} isStoreSelected={hasStore} />
      {!isLoggedIn && enableExclusivePerksCTA ? <RewardsLink productName={displayName} /> : null}
      <Paragraph testID="About Item Description" style={styles.block}>
        {description || t('menu.productDetails.noDescription')}
      </Paragraph>
      {canOrder && onMakeComboPress ? (
        <SecondaryButton
          text={t('menu.productDetails.makeItACombo')}
          testID="PDP comboText"
          onPress={() => onMakeComboPress()}
          style={styles.block}
        />
      ) : null}
      {sizes && takesOrders && isAnotherSizeAvailable && state !== 'otherHours' ? (
        <GroupSelectorListNobix productGroup={sizes.products} selectedGroup={sizes.selected} onPress={sizes.onPress} />
      ) : null}
      {isAvailable ? null : <ProductUnavailableMessageView state={state} />}
      {canOrder ? null : <Divider color="grey.4" style={isAvailable && styles.block} />}

      {itemName ? <ProductTitleNobix displayName={itemName} shouldShowSodiumWarning={showsSodium} /> : null}
      <AfterFirstPaint>
        {canOrder ? (
          <ModifiersSections modifiers={groups} modifierHandlers={modifierHandlers} toastOptions={toastOptions} />
        ) : null}
        {canOrder && condiments.condiments.length > 0 ? (
          <Condiments {...condiments} toastOptions={toastOptions} />
        ) : null}
        {isAvailable && !takesOrders ? (
          <IncludedItems item={productKind || displayName} productId={productId} comboProductId={comboProductId} />
        ) : null}
        {comboProductId ? null : <NutritionBlock productId={productId} modifierGroups={modifierHandlers.modifiers} />}
      </AfterFirstPaint>
    </NobixPageFrame>
  );
}

/**
 * The heart is positioned absolutely and takes no space in the page. It comes before the picture
 * in the markup, so without `zIndex` the picture would be drawn over it.
 */
const styles = StyleSheet.create({
  // The large `top` leaves room for the picture's share icon in the same corner.
  heart: { position: 'absolute', top: 68, right: 20, zIndex: 1 },
  block: { marginTop: 16 },
});
