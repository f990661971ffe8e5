import { View } from 'react-native';
import type { AnyStyle, StylesOf } from '../styles/Style';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';
import { ESkeletonComponents } from './ESkeletonComponents';
import { Block, Shimmer } from './Shimmer';

const defaultStyles = defineStyles({
  categoryItemSkeleton: {
    height: 120,
    justifyContent: 'center',
    marginHorizontal: 20,
    marginBottom: 15,
    padding: 5,
    backgroundColor: 'common.white',
    shadow: 'cardShadow',
  },
  categoryRowContainerSkeleton: { flexDirection: 'row', alignItems: 'center' },
  categoryItemImageSkeleton: { width: 132, height: 100, borderRadius: 5, margin: 10, marginRight: 14 },
  itemDetailContentContainer: { flexShrink: 1, overflow: 'hidden' },
  categoryNameSkeleton: { width: 150, height: 20, borderRadius: 3, marginBottom: 7 },
  categoryTaglineDescriptionSkeleton: { width: 120, height: 10, borderRadius: 2, marginTop: 3 },
});

export interface ItemSkeletonProps {
  style?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** For one row of a list: a picture and three lines of text. */
export function ItemSkeleton(props: ItemSkeletonProps) {
  const { baseStyles } = useComponent(ESkeletonComponents.ItemSkeleton);
  const styles = useThemedStyles(defaultStyles, baseStyles, props.styles);

  return (
    <View style={[styles.categoryItemSkeleton, props.style]}>
      <Shimmer>
        <View style={styles.categoryRowContainerSkeleton}>
          <Block style={styles.categoryItemImageSkeleton} />
          <View style={styles.itemDetailContentContainer}>
            <Block style={styles.categoryNameSkeleton} />
            <Block style={styles.categoryTaglineDescriptionSkeleton} />
            <Block style={styles.categoryTaglineDescriptionSkeleton} />
          </View>
        </View>
      </Shimmer>
    </View>
  );
}
