import type { BagLine, DisplayItem, MenuProducts } from '@corvane/core';
import { BagItemComponents, ParagraphHint, ParagraphHintStrong, PrimaryLink } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { LIST_MODIFIER_ENABLED_BRANDS_WITH_DOT } from '../../../config/features/bag';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { checkIsAllRelatedModifiersAvailable } from '../../../utils/bag/lineAvailability';
import { problemsOf } from '../../../utils/bag/lineProblems';
import { recipeNotesOf } from '../../../utils/bag/recipeNotes';
import { soldOutToppingsOf } from '../../../utils/bag/soldOutToppings';
import { isAmountOf } from '../../../utils/product/selectionAvailability';
import { BagUnavailableModifier } from './BagUnavailableModifier';

const SINGLE_ITEMS_TO_SHOW = 4;
const COMBO_ITEMS_TO_SHOW = 5;

/** Choices that the menu doesn't allow are marked as unavailable, and so are sold-out toppings of the dish. */
function rowsOf(line: BagLine, rows: readonly DisplayItem[], products: MenuProducts): DisplayItem[] {
  // `rows` may lack choices that the menu doesn't allow, such as too much bacon, or show them as available.
  const notTaken = problemsOf(line, { products }).filter(
    ({ why, dishId, id }) => (why === 'notTaken' || why === 'tooMany') && id !== dishId,
  );
  const isRowAvailable = ({ productId, isAvailable }: DisplayItem) =>
    productId ? checkIsAllRelatedModifiersAvailable(productId, products) : isAvailable;
  const unavailable = (string = '') => ({ string, topLevelRow: false, price: 0, quantity: 1, isAvailable: false });
  // "Extra Pickles" already has a row.
  const hasRow = (id: string) => rows.some(({ productId }) => productId && isAmountOf(productId, id, products));
  const toppingIds = soldOutToppingsOf(line, products).filter((id) => !hasRow(id));
  return [
    // Nobix hides the last rows of a long list, so put the toppings first.
    ...toppingIds.map((id) => unavailable(products[id]?.displayName)),
    ...rows
      .filter(({ productId }) => !notTaken.some(({ id }) => id === productId))
      .map((row) => ({ ...row, isAvailable: isRowAvailable(row) })),
    ...notTaken.map(({ name }) => unavailable(name)),
  ];
}

type Props = { line: BagLine; name: string; rows: DisplayItem[]; hidesPrices: boolean };

/** `Nobix` shortens a long list until the customer expands the list. */
export function LineRows({ line, name, rows: plainRows, hidesPrices }: Props) {
  const navigation = useNavigation();
  const products = useAppSelector(select.menu.products);
  const itemGroups = useAppSelector(select.menu.itemGroups);
  const [isExpanded, setIsExpanded] = useState(false);
  useEffect(() => navigation.addListener('blur', () => setIsExpanded(false)), [navigation]);

  const rows = rowsOf(line, plainRows, products);
  const limit = line.childItems?.length ? COMBO_ITEMS_TO_SHOW : SINGLE_ITEMS_TO_SHOW;
  const shown = isExpanded || !isBrandIn(BRAND_IDS.Nobix) ? rows : rows.slice(0, limit);

  return (
    <>
      {[...new Set(recipeNotesOf(line, { products, itemGroups }))].map((note) => (
        <ParagraphHintStrong key={note} color="common.black">
          {note}
        </ParagraphHintStrong>
      ))}
      {shown.map((row, position) => (
        <View key={position} style={styles.row}>
          {!row.topLevelRow && isBrandIn(LIST_MODIFIER_ENABLED_BRANDS_WITH_DOT) ? (
            <ParagraphHint aria-hidden color="grey.6" style={styles.dot}>
              •
            </ParagraphHint>
          ) : null}
          <View style={styles.rowContent}>
            {row.isAvailable === false ? (
              <BagUnavailableModifier name={row.string} displayName={name} />
            ) : (
              <BagItemComponents displayName={name} items={[row]} totalItemsToShow={limit} removePrice={hidesPrices} />
            )}
          </View>
        </View>
      ))}
      {shown.length < rows.length ? (
        <PrimaryLink
          text={t('common.plusMore', { length: rows.length - shown.length })}
          testID={`${name}-show-more`}
          hitSlop={10}
          onPress={() => setIsExpanded(true)}
          style={styles.more}
          textStyle={styles.moreText}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  dot: { marginRight: 4 },
  rowContent: { flex: 1 },
  more: { alignSelf: 'flex-start', marginTop: 2 },
  moreText: { fontSize: 12, lineHeight: 16, textTransform: 'lowercase' },
});
