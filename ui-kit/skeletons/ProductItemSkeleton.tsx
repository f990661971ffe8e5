import { View } from 'react-native';
import type { AnyStyle, StylesOf } from '../styles/Style';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';
import { ESkeletonComponents } from './ESkeletonComponents';
import { Block, Shimmer } from './Shimmer';

const defaultStyles = defineStyles({
  card: { width: 165, height: 250, marginRight: 10, backgroundColor: 'common.white', shadow: 'cardShadow' },
  imageSkeleton: { height: 105, borderRadius: 5, margin: 10, marginBottom: 20 },
  productNameSkeleton: { width: 120, height: 20, borderRadius: 3, alignSelf: 'center' },
  caloriesSkeleton: { width: 100, height: 15, borderRadius: 2, alignSelf: 'center', marginTop: 5 },
  ctaSkeleton: { width: 100, height: 20, borderRadius: 2, alignSelf: 'center', marginTop: 20 },
});

export interface ProductItemSkeletonProps {
  style?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

export function ProductItemSkeleton(props: ProductItemSkeletonProps) {
  const { baseStyles } = useComponent(ESkeletonComponents.ProductItemSkeleton);
  const styles = useThemedStyles(defaultStyles, baseStyles, props.styles);

  return (
    <View style={[styles.card, props.style]}>
      <Shimmer>
        <Block style={styles.imageSkeleton} />
        <Block style={styles.productNameSkeleton} />
        <Block style={styles.caloriesSkeleton} />
        <Block style={styles.ctaSkeleton} />
      </Shimmer>
    </View>
  );
}
