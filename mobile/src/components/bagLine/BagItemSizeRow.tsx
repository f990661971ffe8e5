/*
 * Shows the size text that `useBagItemSize` returns for a product, in grey unless the caller
 * passes another colour. The hook also decides whether the row appears at all.
 */
import { type ColorToken, ParagraphHint } from '@corvane/ui-kit';
import { useBagItemSize } from '../../hooks/bag/useBagItemSize';

type Props = { productId: string; labelColor?: ColorToken };

export function BagItemSizeRow({ productId, labelColor = 'grey.6' }: Props) {
  const { shouldShowProductSize, productSizeBogoAware } = useBagItemSize(productId);
  if (!shouldShowProductSize) return null;

  return (
    <ParagraphHint testID="productSizeLabel" color={labelColor}>
      {productSizeBogoAware}
    </ParagraphHint>
  );
}
