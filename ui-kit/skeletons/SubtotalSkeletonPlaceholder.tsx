import type { StylesOf } from '../styles/Style';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';
import { ESkeletonComponents } from './ESkeletonComponents';
import { Block, Shimmer } from './Shimmer';

const defaultStyles = defineStyles({
  subtotalValueSkeleton: { width: 60, height: 30, borderRadius: 5, alignSelf: 'flex-end' },
});

export interface SubtotalSkeletonPlaceholderProps {
  styles?: StylesOf<typeof defaultStyles>;
}

/** For an amount, such as the bag's subtotal. */
export function SubtotalSkeletonPlaceholder(props: SubtotalSkeletonPlaceholderProps) {
  const { baseStyles } = useComponent(ESkeletonComponents.SubtotalSkeletonPlaceholder);
  const styles = useThemedStyles(defaultStyles, baseStyles, props.styles);

  return (
    <Shimmer>
      <Block style={styles.subtotalValueSkeleton} />
    </Shimmer>
  );
}
