import { EBogoTypes } from '@corvane/core';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** Examples: "(12 Total)" for `total`, "BOGO" in product lists (`plp`), "+6 free" on product pages (`pdp`). */
type BogoLabels = { total: string; plp: string; pdp: string };

const NO_LABELS: BogoLabels = { total: '', plp: '', pdp: '' };

/** "BOGO" means "buy one, get one". With `isButtonLabel`, the `pdp` label can contain a line break. */
export function useBogoLabel({
  productId,
  isButtonLabel,
}: {
  productId?: string;
  isButtonLabel?: boolean;
}): BogoLabels {
  const { bogoType, size } = useAppSelector(select.product.byId(productId));
  // The size's name is usually the number of pieces, such as "6".
  const quantity = useAppSelector(select.menu.sizeGroupName(size));
  if (!bogoType) return NO_LABELS;

  const pieces = 2 * Number(quantity);
  const total = pieces > 0 ? t('menu.productDetails.bogoLabels.bogoTotal', { quantity: pieces }) : '';

  switch (bogoType) {
    case EBogoTypes.BOG6:
      return {
        total,
        plp: t('menu.productDetails.bogoLabels.bog6'),
        pdp: t('menu.productDetails.bogoLabels.bogoLabel', { quantity: 6 }),
      };
    case EBogoTypes.BOGO:
      return {
        total,
        plp: t('menu.productDetails.bogoLabels.bogo'),
        pdp: t('menu.productDetails.bogoLabels.bogoLabel', { quantity }),
      };
    case EBogoTypes.BOGO50:
      return {
        total,
        plp: t('menu.productDetails.bogoLabels.bogo50Off'),
        pdp: t('menu.productDetails.bogoLabels.bogo50Label', { quantity, lineBreak: isButtonLabel ? '\n' : '' }),
      };
    default:
      return NO_LABELS;
  }
}
