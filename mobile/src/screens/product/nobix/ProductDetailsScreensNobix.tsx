import type { ProductPageProps } from '../shared/ProductPageProps';
import { ComboStartPage } from './combo/ComboStartPage';
import { CustomizeComboItemPage } from './combo/CustomizeComboItemPage';
import { EntreeStep } from './combo/EntreeStep';
import { useComboDraft } from './combo/useComboDraft';
import { SingleProductPage } from './SingleProductPage';

/** With `fromCombo`, shows the step for an additional entrée of a combo. */
export function SingleProductDetailsScreenNobix({ route: { params } }: ProductPageProps) {
  return params.fromCombo ? (
    <EntreeStep params={params} step={params.fromCombo} />
  ) : (
    <SingleProductPage params={params} />
  );
}

export function ComboProductDetailsScreenNobix({ route: { params } }: ProductPageProps) {
  // Create a new draft here, so that "Cancel" discards the changes to a single item (`bagReview`).
  const draft = useComboDraft(params);
  return params.bagReview ? (
    <CustomizeComboItemPage params={params} review={params.bagReview} draft={draft} />
  ) : (
    <ComboStartPage params={params} draft={draft} />
  );
}
