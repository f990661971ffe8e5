import type { ProductPageProps } from '../shared/ProductPageProps';
import { ComboStartPage } from './combo/ComboStartPage';
import { CustomizeComboItemPage } from './combo/CustomizeComboItemPage';
import { EntreeStep } from './combo/EntreeStep';
import { useComboDraft } from './combo/useComboDraft';
import { SingleProductPage } from './SingleProductPage';

/**
 * The page of a single product. With the route parameter `fromCombo`, shows a page to customise a combo's main dish
 * instead.
 */
export function SingleProductDetailsScreenNobix({ route: { params } }: ProductPageProps) {
  return params.fromCombo ? (
    <EntreeStep params={params} step={params.fromCombo} />
  ) : (
    <SingleProductPage params={params} />
  );
}

/**
 * The first page of a combo. With the route parameter `bagReview`, shows a page to customise one item of the combo
 * instead.
 */
export function ComboProductDetailsScreenNobix({ route: { params } }: ProductPageProps) {
  // Holds the customer's choices. When only one item is edited (`bagReview`), the draft is a copy, so that Cancel can
  // discard the changes.
  const draft = useComboDraft(params);
  return params.bagReview ? (
    <CustomizeComboItemPage params={params} review={params.bagReview} draft={draft} />
  ) : (
    <ComboStartPage params={params} draft={draft} />
  );
}
