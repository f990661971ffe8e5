/*
 * Tells the customer what a product or combo comes with, as a heading about the item and a
 * bulleted list of names. The names come from the combo's slots if there is a `comboProductId`,
 * otherwise from the product's own modifier groups, and `ProductsList` draws them. Without names,
 * only the heading remains.
 */
import { HeaderThree, Paragraph, ParagraphStrong } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { capitalized } from '../../../../theme/textStyle';
import { includedItemsOf } from '../../../../utils/product/recipe';

type Props = { item?: string; productId?: string; comboProductId?: string };

/** Replaces the modifier tiles until the customer chooses a restaurant that takes orders. */
export function IncludedItems({ item, productId, comboProductId }: Props) {
  const groups = useAppSelector(select.product.filledModifiers(productId));
  const slots = useAppSelector(select.product.filledChildProducts(comboProductId));
  const itemGroups = useAppSelector(select.menu.itemGroups);
  const { displayName: entreeName } = useAppSelector(select.product.byId(productId));

  // The first slot of a combo is the entrée, and its name comes from `productId` instead of the
  // slot. Slots A, B, C with product X thus give X, B, C. For a single product, an item without
  // its own display name falls back on the name of its item group.
  const names = comboProductId
    ? slots.map(({ displayName }, position) => (position === 0 ? entreeName : displayName))
    : includedItemsOf(groups).map(
        ({ displayName, modifierProductId }) => displayName || itemGroups[modifierProductId]?.name,
      );

  return (
    <>
      <HeaderThree role="heading" testID="About Heading" style={styles.heading}>
        {t('menu.productDetails.aboutThe', { item })}
      </HeaderThree>
      {names.length > 0 ? (
        <View testID="includedItemsContainer" style={styles.list}>
          <ParagraphStrong testID="includedItemsTitle" style={capitalized}>
            {t('menu.productDetails.included')}
          </ParagraphStrong>
          <ProductsList names={names} />
        </View>
      ) : null}
    </>
  );
}

/**
 * The position serves as key because two slots can hold the same name. An entry without a name
 * draws no row.
 */
function ProductsList({ names }: { names: (string | undefined)[] }) {
  return names.map((name, position) =>
    name ? (
      <View key={position} testID={`${name}-modifierContainer`} style={styles.row}>
        <Paragraph aria-hidden color="primary.main">
          •
        </Paragraph>
        <Paragraph testID={`${name}-modifierName`}>{name}</Paragraph>
      </View>
    ) : null,
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 20, textAlign: 'left' },
  list: { gap: 4, marginTop: 12 },
  row: { flexDirection: 'row', gap: 8 },
});
