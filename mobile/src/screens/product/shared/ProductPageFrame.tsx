import { HeaderOne, SodiumWarningIcon } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddFavoriteItem, type AddFavoriteItemProps } from '../../../components/favorites/AddFavoriteItem';
import { Screen } from '../../../components/screen/Screen';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { ProductImageWithActions } from './ProductImageWithActions';
import { Subtitles, type SubtitlesProps } from './Subtitles';
import { useProductDetailHeaders } from './useProductDetailHeaders';
import { useShareSocial } from './useShareSocial';

export type ProductPageHeadProps = {
  productId: string;
  name?: string;
  subtitles: SubtitlesProps;
  heart?: AddFavoriteItemProps;
};

type Props = ProductPageHeadProps & {
  sodiumMark?: 'symbol' | 'withText';
  children: ReactNode;
  footer: ReactNode;
};

/** For Mervos and ZAQ only. `children` follow below the picture. */
export function ProductPageFrame({ productId, name, subtitles, heart, sodiumMark, children, footer }: Props) {
  const { image } = useAppSelector(select.product.imageById(productId));
  const hasHearts = useAppSelector((state) => select.applicationConfig.configSelector(state).enableFavoriteItems);
  const { getProductNameFromOptimizely } = useProductDetailHeaders();
  const share = useShareSocial(productId);

  // The button bar in `footer` already has padding for the home indicator, so `edges` is empty.
  return (
    <Screen scroll={{ showsVerticalScrollIndicator: false }} edges={[]} footer={footer} style={styles.page}>
      <View style={styles.head}>
        <View style={styles.nameRow}>
          <HeaderOne role="heading" testID="productName" style={styles.name}>
            {getProductNameFromOptimizely(productId, name)}
          </HeaderOne>
          {sodiumMark === 'symbol' ? <SodiumWarningIcon size={23} /> : null}
        </View>
        {sodiumMark === 'withText' ? (
          <SodiumWarningIcon sodiumWarningText={t('menu.productDetails.sodiumWarning')} style={styles.sodium} />
        ) : null}
        <View style={styles.subtitleRow}>
          <View style={styles.subtitles}>
            <Subtitles {...subtitles} />
          </View>
          {heart && hasHearts ? <AddFavoriteItem {...heart} /> : null}
        </View>
        <ProductImageWithActions image={image} onPress={share} />
      </View>
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: palette.common.white },
  head: { paddingHorizontal: 20, paddingTop: 24 },
  nameRow: { flexDirection: 'row', alignItems: 'flex-start', gap: 5 },
  name: { flex: 1, textAlign: 'left' },
  sodium: { marginTop: 6, marginLeft: -4 },
  subtitleRow: { flexDirection: 'row', alignItems: 'flex-end', gap: 16, zIndex: 1 },
  subtitles: { flex: 1 },
});
