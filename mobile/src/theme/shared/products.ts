/*
 * Holds shared styles and props for product tiles, modifier cards, nutrition information and bag
 * items. Most texts are translated when the module loads, but the bag's expand text depends on a
 * value known only later.
 */
import type { BagItemComponentsProps, NutritionInfoProps, ThemeStyles } from '@corvane/ui-kit';
import { t } from '../../locales/t';
import { centredRow } from './boxes';
import { mergeStyles } from './mergeStyles';

/** Despite its name, only base styles for `productTileStyles`. */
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

/**
 * A merge can add or replace properties but not remove them, so `smallTitle` is emptied
 * beforehand. The other styles keep their layout and gain a color: `icon` becomes `{ marginRight:
 * 4, color: 'grey.6' }`.
 */
export const productTileStyles = mergeStyles(
  // The styles of `smallTitle` align the title to the left, but `info` centers it.
  { ...commonTheme, smallTitle: {} },
  { cardSubheader: grey, subtitle: grey, icon: grey },
);

export const modifierProductCardProps = { modifyText: t('menu.productDetails.modify') };

export const nutritionInfoProps: NutritionInfoProps = {
  expandedTitle: t('components.nutritionInfo.hideInfo'),
  hiddenTitle: t('components.nutritionInfo.viewInfo'),
  iconColor: 'common.black',
};

export const sodiumWarning = { baseStyles: { sodiumWarningText: { font: 'secondary.main' } } };

export const commonBagItemComponentsProps: Partial<BagItemComponentsProps> = {
  // A function, because `items` is passed in at the time of the call and filled into the
  // translation.
  renderExpandButtonText: (items) => t('bag.more', { items }),
};
