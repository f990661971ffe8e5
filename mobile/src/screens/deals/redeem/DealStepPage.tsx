/*
 * Lays out one step of a deal: a title block with sizes and totals, a card for each eligible item,
 * a text about the choice, and the step's buttons as footer. Everything reads from the one `flow`
 * object and writes back through its `choose` and `modify`. The title block sums up all items
 * chosen so far, while the cards and the sizes concern the current step.
 */
import { DetailsHeader, Divider, HeaderTwo, Paragraph, ParagraphSmallStrong } from '@corvane/ui-kit';
import { FlatList, StyleSheet, View } from 'react-native';
import { IncludedModifiers } from '../../../components/productPage/IncludedModifiers';
import { SizeGroupSelectorList } from '../../../components/productPage/SizeGroupSelectorList';
import { Screen } from '../../../components/screen/Screen';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { DealItem } from './DealItem';
import { DealNutritionInfo } from './DealNutritionInfo';
import { DealPriceCalories } from './DealPriceCalories';
import { summarizeItems } from './dealStepItem';
import { canBeChosenFrom, getSizesOfProduct } from './eligibleItems';
import { StepButtons } from './StepButtons';
import { choiceOfTile } from './tileChoice';
import type { DealFlow } from './useDealFlow';

/** 0 means no limit. */
const NUMBER_OF_MODIFIERS_LINES_TO_SHOW_MAP = { [BRAND_IDS.Mervos]: 2, [BRAND_IDS.ZAQ]: 0 };

/** Keeps a label such as "Select One" on one line. */
const unbroken = (label: string) => label.replaceAll(' ', '\u00a0');

/** Deals from the bag's `AutoSuggestCard` use `SuggestedDealStep` instead, and Nobix uses `NobixDealStep`. */
export function DealStepPage({ flow }: { flow: DealFlow }) {
  const { deal, step, choice, earlier, choose, modify } = flow;
  // `data` stays the same when the customer chooses another item, so `extraData` is what makes the
  // list render its rows again. `choiceOfTile` hands the choice to the tile it belongs to, as the
  // chosen size need not be the tile's own product.
  return (
    <Screen footer={<StepButtons flow={flow} />}>
      <FlatList
        data={step.eligibleItems}
        extraData={choice}
        keyExtractor={({ id }) => id}
        initialNumToRender={6}
        contentContainerStyle={styles.page}
        ListHeaderComponent={<TitleBlock flow={flow} />}
        ListFooterComponent={<About flow={flow} />}
        renderItem={({ item }) => (
          <DealItem
            productId={item.id}
            choice={choiceOfTile(item, choice, step.eligibleItems)}
            {...{ deal, step, earlier, choose, modify }}
          />
        )}
      />
    </Screen>
  );
}

/** Only shows the sizes that the deal includes. */
export function StepSizes({ flow: { step, choice, choose } }: { flow: DealFlow }) {
  const products = useAppSelector(select.menu.products);
  const sizeGroups = useAppSelector(select.menu.sizeGroups);
  // Sizes come from `allEligibleItems`, because `eligibleItems` holds the tiles and needn't
  // contain each size.
  const sizes = getSizesOfProduct(step.allEligibleItems, choice?.id, sizeGroups);
  // Sizes that can't be chosen are left out of the buttons, but the selected size is looked up in
  // the unfiltered list. It is therefore still found if it has just become unavailable.
  return (
    <SizeGroupSelectorList
      productGroup={sizes.filter(canBeChosenFrom(products))}
      selectedGroup={sizes.find(({ id }) => id === choice?.id)?.size}
      onPress={choose}
    />
  );
}

function TitleBlock({ flow }: { flow: DealFlow }) {
  const { deal, step, items, item } = flow;
  // The totals cover the earlier steps as well, so the price in the title is what the items cost
  // together. With a dish for $6.00 and a free item in the second step, it reads $6.00.
  const summary = summarizeItems(items);

  // `onlyDiscountPrice` means that `regularPrice` is never printed here. It still matters, since
  // `DealPriceCalories` renders nothing without it, for example while no item is chosen.
  return (
    <View style={styles.block}>
      <HeaderTwo role="heading" style={styles.name}>
        {deal.name}
      </HeaderTwo>
      <StepSizes flow={flow} />
      <ParagraphSmallStrong color="grey.6">{`${t('bag.selections')} ${summary.displayName.join(', ')}`}</ParagraphSmallStrong>
      {summary.modifiersString.length > 0 ? (
        <ParagraphSmallStrong color="grey.6" numberOfLines={byBrand(NUMBER_OF_MODIFIERS_LINES_TO_SHOW_MAP, 0)}>
          {`${t('menu.productDetails.modifications')}: ${summary.modifiersString.join(', ')}`}
        </ParagraphSmallStrong>
      ) : null}
      <DealPriceCalories
        onlyDiscountPrice
        regularPrice={item?.defaultPrice}
        dealPrice={summary.totalPrice}
        calories={summary.totalCalories}
      />
      <DetailsHeader style={styles.heading}>{`${step.itemsHeader}    ${unbroken(step.selectLabel)}`}</DetailsHeader>
    </View>
  );
}

function About({ flow: { step, items, choice } }: { flow: DealFlow }) {
  const { description, productKind } = useAppSelector(select.product.byId(choice?.id));
  // One product's kind can't describe a deal of several steps, so those get the general heading. A
  // product without a kind gets it as well, because "about the" would lack its noun.
  const isAboutDeal = step.isMultistepDeal || !productKind;

  return (
    <View style={styles.block}>
      <Divider style={styles.heading} />
      <DetailsHeader style={styles.heading}>
        {isAboutDeal ? t('menu.productDetails.aboutTheDeal') : t('menu.productDetails.aboutThe', { item: productKind })}
      </DetailsHeader>
      {step.isMultistepDeal ? null : (
        <>
          <IncludedModifiers id={choice?.id} />
          <Paragraph>{description}</Paragraph>
        </>
      )}
      <DealNutritionInfo items={items} isMultistepDeal={step.isMultistepDeal} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, paddingHorizontal: 20, paddingVertical: 24 },
  block: { gap: 8 },
  name: { color: palette.common.black },
  heading: { marginTop: 16 },
});
