import type { ProductPageProps } from '../shared/ProductPageProps';
import { EntreeStep } from './combo/EntreeStep';
import { SingleProductPage } from './SingleProductPage';

export function SingleProductDetailsScreenNobix({ route: { params } }: ProductPageProps) {
  return params.fromCombo ? (
    <EntreeStep params={params} step={params.fromCombo} />
  ) : (
    <SingleProductPage params={params} />
  );
}
