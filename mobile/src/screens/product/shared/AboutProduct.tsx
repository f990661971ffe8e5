import { DetailsHeader, Divider, Paragraph } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IncludedModifiers } from '../../../components/productPage/IncludedModifiers';
import { NutritionGuideButton } from '../../../components/productPage/NutritionGuideButton';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { useLastKnownProduct } from './useLastKnownProduct';

type Props = {
  title: string;
  productId: string;
  /** For a combo, the first item that the customer can't replace, such as the burger. */
  includedProductId?: string;
  children?: ReactNode;
};

export function AboutProduct({ title, productId, includedProductId, children }: Props) {
  const { description } = useLastKnownProduct(productId);
  const { link } = useAppSelector(select.appIngredientsPdf.appIngredientsPdf);

  return (
    <View style={styles.block}>
      <DetailsHeader testID="About Heading" style={styles.title}>
        {title}
      </DetailsHeader>
      <IncludedModifiers id={includedProductId} />
      <Paragraph testID="About Item Description" style={styles.description}>
        {description || t('menu.productDetails.noDescription')}
      </Paragraph>
      {link ? (
        <>
          <NutritionGuideButton style={{ marginBottom: 6 }} />
          <Divider />
        </>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 20 },
  title: { marginTop: 32, marginBottom: 6 },
  description: { lineHeight: 24, marginBottom: 10 },
});
