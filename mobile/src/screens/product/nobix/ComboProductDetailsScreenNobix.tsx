import type { ProductPageProps } from '../shared/ProductPageProps';
import { ComboStartPage } from './combo/ComboStartPage';
import { CustomizeEntreePage } from './combo/CustomizeEntreePage';
import { useComboDraft } from './combo/useComboDraft';

/** In customise mode the draft is a copy, which Cancel drops. */
export function ComboProductDetailsScreenNobix({ route: { params } }: ProductPageProps) {
  const draft = useComboDraft(params);
  return params.bagReview ? (
    <CustomizeEntreePage params={params} review={params.bagReview} draft={draft} />
  ) : (
    <ComboStartPage params={params} draft={draft} />
  );
}
