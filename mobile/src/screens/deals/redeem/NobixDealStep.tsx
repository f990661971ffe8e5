/*
 * Lays out a deal's step as a grid of three columns, with buttons to customize the chosen item and
 * to go on. As in `DealStepPage`, the state lives in `flow`, and this page reports choices and
 * modifiers to it. Going back is left to the page header instead of a footer button. When the
 * chosen item still lacks a required choice, the primary button names that choice instead of going
 * on.
 */
import type { MenuProduct } from '@corvane/core';
import { ButtonGroup, showToast } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';
import { ProductInGroupTile } from '../../../components/choiceTiles/ProductInGroupTile';
import { Screen } from '../../../components/screen/Screen';
import { EModalScreens } from '../../../config/navigation/routes';
import { useMissingChoice } from '../../../hooks/product/useMissingChoice';
import { t } from '../../../locales/t';
import { useModalPageHeader } from '../../../navigation/headers/useModalPageHeader';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { getCustomizableModifierGroups } from '../../../utils/product/modifierGroups';
import { getSizesOfProduct } from './eligibleItems';
import { primaryTextOf } from './StepButtons';
import { choiceOfTile } from './tileChoice';
import type { DealFlow } from './useDealFlow';

const DEFAULT_PADDING_BOTTOM = 10;

export function NobixDealStep({ flow }: { flow: DealFlow }) {
  const { step, choice, item: chosen, choose, modify } = flow;
  const navigation = useNavigation();
  const groups = useAppSelector(select.product.filledModifiers(chosen?.id));
  // An empty list keeps the hook call unconditional while nothing is chosen. The list has at most
  // one item, so the callback can ignore which item it is about and pass the selection straight to
  // `modify`.
  const missing = useMissingChoice(chosen ? [chosen] : [], (_item, selection) => modify(selection));

  // From the second step on, the header's button calls `goBack`, so the customer returns to the
  // previous step instead of leaving the deal. Where the flow can't go back, no handler is passed.
  useModalPageHeader({
    title: flow.hasOneScreen
      ? t('autoSuggest.selectYourItem')
      : t('autoSuggest.selectItems', { itemsCount: step.itemsHeader }),
    button: 'back',
    onClose: flow.canGoBack ? flow.goBack : undefined,
    onCloseNavigates: flow.canGoBack,
  });

  function customize() {
    if (!chosen) return;
    // The customize page starts from the current modifiers, so earlier changes aren't lost when it
    // is opened twice. Nothing reaches the flow until `onApply` is called.
    navigation.navigate(EModalScreens.PRODUCT_CUSTOMIZE, {
      selectedProductId: chosen.id,
      preselectedModifiers: chosen.selectedModifiers,
      onApply(selectedModifiers) {
        modify(selectedModifiers);
        showToast(t('menu.productDetails.customized', { item: chosen.displayName }));
      },
    });
  }

  // A missing choice takes over both the text and the press of the primary button. For a burger
  // whose usual bun has run out, it reads "Choose Pick a Bun"; once a bun is chosen, `missing` is
  // empty and the flow's own text and `goOn` return.
  const buttons = (
    <ButtonGroup
      secondaryText={t('menu.productDetails.modify')}
      testIdSecondary="Reward item - Customize"
      isSecondaryDisabled={getCustomizableModifierGroups(groups).length === 0}
      onSecondaryClick={customize}
      primaryText={missing?.text ?? primaryTextOf(flow)}
      testIdPrimary="Reward item - Add to Bag"
      isPrimaryDisabled={!flow.canGoOn}
      onPrimaryClick={missing?.choose ?? flow.goOn}
      style={styles.buttons}
    />
  );

  return (
    <Screen footer={buttons}>
      <FlatList
        data={step.eligibleItems}
        extraData={choice}
        numColumns={3}
        initialNumToRender={4}
        keyExtractor={({ id }) => id}
        contentContainerStyle={styles.grid}
        renderItem={({ item }) => (
          <NobixItemTile product={item} choice={choiceOfTile(item, choice, step.eligibleItems)} {...{ step, choose }} />
        )}
      />
    </Screen>
  );
}

type TileProps = Pick<DealFlow, 'step' | 'choice' | 'choose'> & { product: MenuProduct };

function NobixItemTile({ product, step, choice, choose }: TileProps) {
  const sizeGroups = useAppSelector(select.menu.sizeGroups);
  // The tile offers all sizes that the deal includes. If the lookup finds none, the product itself
  // forms the group, so the tile is never empty.
  const sizes = getSizesOfProduct(step.allEligibleItems, product.id, sizeGroups);

  return (
    <View style={styles.cell}>
      <ProductInGroupTile
        isRewardSelectMode
        group={{ id: product.id, products: sizes.length > 0 ? sizes : [product] }}
        selectedProduct={choice && { productId: choice.id, modifierGroups: choice.selectedModifiers }}
        setSelectedProduct={({ product: chosen }) => choose(chosen?.id)}
      />
    </View>
  );
}

/**
 * The cell's width matches `numColumns={3}`: a last row with one or two tiles keeps them a third
 * wide.
 */
const styles = StyleSheet.create({
  grid: { padding: 12 },
  cell: { width: '33.33%', padding: 4 },
  buttons: { paddingHorizontal: 16, paddingTop: 10, paddingBottom: DEFAULT_PADDING_BOTTOM },
});
