import type { ProductPageProps } from '../shared/ProductPageProps';
import { ComboStartPage } from './combo/ComboStartPage';
import { CustomizeEntreePage } from './combo/CustomizeEntreePage';
import { EntreeStep } from './combo/EntreeStep';
import { useComboDraft } from './combo/useComboDraft';
import { SingleProductPage } from './SingleProductPage';

/**
 * The page of a single product. With `fromCombo`, it is a step of putting a combo together, in which the customer
 * customises one of its entrées.
 */
export function SingleProductDetailsScreenNobix({ route: { params } }: ProductPageProps) {
  return params.fromCombo ? (
    <EntreeStep params={params} step={params.fromCombo} />
  ) : (
    <SingleProductPage params={params} />
  );
}

/**
 * The first page of a combo. If the review (the last page of a combo) has opened it with `bagReview`, the customer
 * changes a single item here instead. The page then edits a copy of the choices, so that Cancel can discard the
 * changes.
 */
export function ComboProductDetailsScreenNobix({ route: { params } }: ProductPageProps) {
  const draft = useComboDraft(params);
  return params.bagReview ? (
    <CustomizeEntreePage params={params} review={params.bagReview} draft={draft} />
  ) : (
    <ComboStartPage params={params} draft={draft} />
  );
}
