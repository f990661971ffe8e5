import type { ProductDetailsParams } from '../../../config/navigation/params/product';
import type { ProductPageProps } from '../shared/ProductPageProps';
import { ComboStartPage } from './combo/ComboStartPage';
import { CustomizeEntreePage } from './combo/CustomizeEntreePage';
import { useComboDraft } from './combo/useComboDraft';

export function ComboProductDetailsScreenNobix({ route: { params } }: ProductPageProps) {
  // Another size is another combo, which starts from the choices in the parameters.
  return <ComboPage key={params.id} params={params} />;
}

/** In customise mode the draft is a copy, which Cancel drops. */
function ComboPage({ params }: { params: ProductDetailsParams }) {
  const draft = useComboDraft(params);
  return params.bagReview ? (
    <CustomizeEntreePage params={params} review={params.bagReview} draft={draft} />
  ) : (
    <ComboStartPage params={params} draft={draft} />
  );
}
