import type { BagItemComponentsProps, NutritionInfoProps, ThemeStyles } from '@corvane/ui-kit';
import { t } from '../../locales/t';
import { centredRow } from './boxes';
import { mergeStyles } from './mergeStyles';

/** Base styles for `productTileStyles`, which changes some of them. Despite the name, this isn't a whole theme. */
export const commonTheme = {
  container: { flex: 1 },
  image: { height: 105, width: '100%', zIndex: -1, resizeMode: 'contain' },
  info: { alignItems: 'center', paddingHorizontal: 8, paddingVertical: 10 },
  smallTitle: { width: '100%', textAlign: 'left' },
  cardSubheader: { marginTop: 4 },
  subtitleContainer: { ...centredRow, marginTop: 4 },
  subtitle: { flexShrink: 1 },
  icon: { marginRight: 4 },
  footer: { ...centredRow, justifyContent: 'space-around' },
} satisfies ThemeStyles;

const grey = { color: 'grey.6' };

/** The default styles of product tiles for all brands. */
export const productTileStyles = mergeStyles(
  // Clear the styles of `smallTitle`, because they align the title to the left. Without them, `info` centers the title.
  { ...commonTheme, smallTitle: {} },
  { cardSubheader: grey, subtitle: grey, icon: grey },
);

/** The default props of `ModifierProductCard`, a row for one choice in a list. */
export const modifierProductCardProps = { modifyText: t('menu.productDetails.modify') };

/** The default props of `NutritionInfo`, the collapsible panel with a product's nutrition facts. */
export const nutritionInfoProps: NutritionInfoProps = {
  expandedTitle: t('components.nutritionInfo.hideInfo'),
  hiddenTitle: t('components.nutritionInfo.viewInfo'),
  iconColor: 'common.black',
};

/** The theme of `SodiumWarningIcon`, the symbol for a dish with a lot of salt. */
export const sodiumWarning = { baseStyles: { sodiumWarningText: { font: 'secondary.main' } } };

/** The default props of `BagItemComponents`, which lists the parts of a dish, such as its modifiers. */
export const commonBagItemComponentsProps: Partial<BagItemComponentsProps> = {
  renderExpandButtonText: (items) => t('bag.more', { items }),
};
