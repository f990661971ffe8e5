import { View } from 'react-native';
import { composeStyles } from '../styles/composeStyles';
import type { StylesOf } from '../styles/Style';
import type { ComponentThemeEntry } from '../theme/ThemeObject';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';
import { ESkeletonComponents } from './ESkeletonComponents';
import { Block, Shimmer } from './Shimmer';

export const DEFAULT_PROMO_CAROUSEL_MODULE_SKELETON_CARD_HEIGHT = 234;

const defaultStyles = defineStyles({
  container: { marginVertical: 15, marginHorizontal: 20 },
  headerBookmark: { width: 40, height: 8 },
  header: { width: '60%', height: 35, borderRadius: 3, marginTop: 8, marginBottom: 16 },
  card: { width: '100%', borderRadius: 6 },
});

export interface PromoCarouselModuleSkeletonProps {
  cardHeight?: number;
  styles?: StylesOf<typeof defaultStyles>;
}

/** For promotions: a heading with a card below it. */
export function PromoCarouselModuleSkeleton(ownProps: PromoCarouselModuleSkeletonProps) {
  const key = ESkeletonComponents.PromoCarouselModuleSkeleton;
  const { baseProps, baseStyles } = useComponent<ComponentThemeEntry<PromoCarouselModuleSkeletonProps>>(key);
  const props = { ...baseProps, ...ownProps };
  const card = { height: props.cardHeight ?? DEFAULT_PROMO_CAROUSEL_MODULE_SKELETON_CARD_HEIGHT };
  const styles = composeStyles(useThemedStyles(defaultStyles, baseStyles), { card }, props.styles);

  return (
    <Shimmer>
      <View style={styles.container}>
        <Block style={styles.headerBookmark} />
        <Block style={styles.header} />
        <Block style={styles.card} />
      </View>
    </Shimmer>
  );
}
