/*
 * Lists the names of the modifiers that come with a product, under a title and above a divider.
 * The names are read from the app's state by product id, and each named one is drawn by
 * `IncludedItem`, whose look depends on the brand.
 */
import { Divider, Icon, Paragraph, UniversalSubheader6 } from '@corvane/ui-kit';
import { useTheme } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { asWritten, upper } from '../../theme/textStyle';

export function IncludedModifiers({ id }: { id?: string }) {
  const included = useAppSelector(select.product.includedModifiersNames(id));
  // Without this return, the title and the divider would stand alone for a product with nothing
  // included.
  if (included.length === 0) return null;

  return (
    <View style={styles.block}>
      <View testID="includedItemsContainer" style={styles.list}>
        <UniversalSubheader6 style={styles.title}>{t('menu.productDetails.included')}</UniversalSubheader6>
        {included.map(({ modifierProductId, displayName }) =>
          displayName ? <IncludedItem key={modifierProductId} name={displayName} /> : null,
        )}
      </View>
      <Divider />
    </View>
  );
}

function CheckedItem({ name }: { name: string }) {
  const { colors } = useTheme();
  return (
    <View testID={`${name}-modifierContainer`} style={styles.row}>
      <Icon name="check" size={18} color={colors.primary} testID={`${name}-modifierCheck`} />
      <UniversalSubheader6 testID={`${name}-modifierName`} style={styles.name}>
        {name}
      </UniversalSubheader6>
    </View>
  );
}

const BulletedItem = ({ name }: { name: string }) => <Paragraph testID={`modifier-${name}`}>{`• ${name}`}</Paragraph>;

/**
 * Chosen once, when the module loads, not on each render. It must stay below `BulletedItem`,
 * because a `const` can't be read before its own line has run.
 */
const IncludedItem = byBrand({ [BRAND_IDS.ZAQ]: BulletedItem }, CheckedItem);

/**
 * `flexShrink` on the name makes a long one wrap beside the check icon instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  block: { paddingTop: 10, paddingBottom: 20 },
  list: { gap: 8, marginBottom: 20 },
  title: { ...upper, lineHeight: 18, marginBottom: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { ...asWritten, flexShrink: 1, lineHeight: 18 },
});
