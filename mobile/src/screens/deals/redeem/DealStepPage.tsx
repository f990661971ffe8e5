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
import { choiceOfTile, isTileLocked } from './tileChoice';
import type { DealFlow } from './useDealFlow';

/** The maximum number of lines for the list of chosen modifiers. 0 means no limit. */
const NUMBER_OF_MODIFIERS_LINES_TO_SHOW_MAP = { [BRAND_IDS.Mervos]: 2, [BRAND_IDS.ZAQ]: 0 };

/** Replaces spaces with non-breaking ones, so that a label such as "Select One" isn't split between two lines. */
const unbroken = (label: string) => label.replaceAll(' ', '\u00a0');

/**
 * One step of a deal at Mervos and ZAQ: the customer's choices, the items to choose from, and nutrition facts. Deals
 * from the bag's `AutoSuggestCard` use `SuggestedDealStep` instead.
 */
export function DealStepPage({ flow }: { flow: DealFlow }) {
  const { deal, step, choices, choose, setChoices } = flow;
  return (
    <Screen footer={<StepButtons flow={flow} />}>
      <FlatList
        data={step.eligibleItems}
        extraData={choices}
        keyExtractor={({ id }) => id}
        initialNumToRender={6}
        contentContainerStyle={styles.page}
        ListHeaderComponent={<TitleBlock flow={flow} />}
        ListFooterComponent={<About flow={flow} />}
        renderItem={({ item }) => {
          const choice = choiceOfTile(item, choices, step.eligibleItems);
          const disabled = isTileLocked(choice, choices, step.toSelect);
          return <DealItem productId={item.id} {...{ deal, step, choice, disabled, choose, setChoices }} />;
        }}
      />
    </Screen>
  );
}

function TitleBlock({ flow: { deal, step, items, stepItems, choose } }: { flow: DealFlow }) {
  const products = useAppSelector(select.menu.products);
  const sizeGroups = useAppSelector(select.menu.sizeGroups);
  const [first] = stepItems;
  const sizes = step.toSelect === 1 ? getSizesOfProduct(step.allEligibleItems, first?.id, sizeGroups) : [];
  const summary = summarizeItems(items);

  return (
    <View style={styles.block}>
      <HeaderTwo role="heading" style={styles.name}>
        {deal.name}
      </HeaderTwo>
      <SizeGroupSelectorList
        productGroup={sizes.filter(canBeChosenFrom(products))}
        selectedGroup={sizes.find(({ id }) => id === first?.id)?.size}
        onPress={choose}
      />
      <ParagraphSmallStrong color="grey.6">{`${t('bag.selections')} ${summary.displayName.join(', ')}`}</ParagraphSmallStrong>
      {summary.modifiersString.length > 0 ? (
        <ParagraphSmallStrong color="grey.6" numberOfLines={byBrand(NUMBER_OF_MODIFIERS_LINES_TO_SHOW_MAP, 0)}>
          {`${t('menu.productDetails.modifications')}: ${summary.modifiersString.join(', ')}`}
        </ParagraphSmallStrong>
      ) : null}
      <DealPriceCalories
        onlyDiscountPrice
        regularPrice={first?.defaultPrice}
        dealPrice={summary.totalPrice}
        calories={summary.totalCalories}
      />
      <DetailsHeader style={styles.heading}>{`${step.itemsHeader}    ${unbroken(step.selectLabel)}`}</DetailsHeader>
    </View>
  );
}

function About({ flow: { step, items, stepItems } }: { flow: DealFlow }) {
  const firstId = stepItems[0]?.id;
  const { description, productKind } = useAppSelector(select.product.byId(firstId));
  const isAboutDeal = step.isMultistepDeal || !productKind;

  return (
    <View style={styles.block}>
      <Divider style={styles.heading} />
      <DetailsHeader style={styles.heading}>
        {isAboutDeal ? t('menu.productDetails.aboutTheDeal') : t('menu.productDetails.aboutThe', { item: productKind })}
      </DetailsHeader>
      {step.isMultistepDeal ? null : (
        <>
          <IncludedModifiers id={firstId} />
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
