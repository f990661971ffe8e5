import { View } from 'react-native';
import type { StylesOf } from '../styles/Style';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';
import { ESkeletonComponents } from './ESkeletonComponents';
import { Block, Shimmer } from './Shimmer';

const defaultStyles = defineStyles({
  bagFooterRowContainerSkeleton: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 18,
    marginVertical: 25,
  },
  bagFooterSubtotalTextSkeleton: { width: 100, height: 30, borderRadius: 3 },
  bagFooterSubtotalValueSkeleton: { width: 60, height: 30, borderRadius: 3 },
});

export interface BagFooterSkeletonProps {
  styles?: StylesOf<typeof defaultStyles>;
}

/** For a row of the bag's totals. */
export function BagFooterSkeleton(props: BagFooterSkeletonProps) {
  const { baseStyles } = useComponent(ESkeletonComponents.BagFooterSkeleton);
  const styles = useThemedStyles(defaultStyles, baseStyles, props.styles);

  return (
    <Shimmer>
      <View style={styles.bagFooterRowContainerSkeleton}>
        <Block style={styles.bagFooterSubtotalTextSkeleton} />
        <Block style={styles.bagFooterSubtotalValueSkeleton} />
      </View>
    </Shimmer>
  );
}
