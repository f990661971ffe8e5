import { View, type ViewProps } from 'react-native';
import { Divider } from '../elements/Divider';
import type { StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { useColor } from '../theme/themeHooks';
import { defineStyles, useThemed } from '../theme/useThemed';
import { ESkeletonComponents } from './ESkeletonComponents';
import { Block, Shimmer } from './Shimmer';
import { TextSkeleton } from './TextSkeleton';

const DEFAULT_PRODUCT_ITEM_SECONDARY_SKELETON_BG_COLOR = 'common.white';
const DEFAULT_PRODUCT_ITEM_SECONDARY_SKELETON_LINE_COLOR = 'grey.4';
const DEFAULT_PRODUCT_ITEM_SECONDARY_SKELETON_PLACEHOLDER_BG_COLOR = 'grey.2';
const DEFAULT_PRODUCT_ITEM_SECONDARY_SKELETON_HIGHLIGHT_COLOR = 'grey.1';

const defaultStyles = defineStyles({
  container: { width: 180, height: 258, borderRadius: 6, borderWidth: 1, marginRight: 10 },
  image: { width: '100%', height: 105, borderTopLeftRadius: 6, borderTopRightRadius: 6 },
  title: { width: '60%', height: 25, alignSelf: 'center', marginTop: 12 },
  subtitle: { width: '40%', height: 18, alignSelf: 'center', marginTop: 8, marginBottom: 47 },
  divider: {},
  button: { width: '100%', height: 40, borderBottomLeftRadius: 6, borderBottomRightRadius: 6 },
});

export interface ProductItemSecondarySkeletonProps extends ViewProps {
  withFooterButtons?: boolean;
  bgColor?: ColorToken;
  lineColor?: ColorToken;
  placeholderColor?: ColorToken;
  highlightColor?: ColorToken;
  styles?: StylesOf<typeof defaultStyles>;
}

/** For a product's tile with a border. `ProductItemSkeleton` has none. */
export function ProductItemSecondarySkeleton(ownProps: ProductItemSecondarySkeletonProps) {
  const [props, styles] = useThemed(ESkeletonComponents.ProductItemSecondarySkeleton, ownProps, defaultStyles);
  const {
    withFooterButtons,
    bgColor = DEFAULT_PRODUCT_ITEM_SECONDARY_SKELETON_BG_COLOR,
    lineColor = DEFAULT_PRODUCT_ITEM_SECONDARY_SKELETON_LINE_COLOR,
    placeholderColor = DEFAULT_PRODUCT_ITEM_SECONDARY_SKELETON_PLACEHOLDER_BG_COLOR,
    highlightColor = DEFAULT_PRODUCT_ITEM_SECONDARY_SKELETON_HIGHLIGHT_COLOR,
    style,
    ...rest
  } = props;
  const backgroundColor = useColor(bgColor);
  const borderColor = useColor(lineColor);

  return (
    <View {...rest} style={[styles.container, style, { backgroundColor, borderColor }]}>
      <Shimmer backgroundColor={placeholderColor} highlightColor={highlightColor}>
        <Block style={styles.image} />
      </Shimmer>
      <TextSkeleton rowsValue={1} rowStyle={styles.title} />
      <TextSkeleton rowsValue={1} rowStyle={styles.subtitle} />
      <Divider style={[styles.divider, { backgroundColor: borderColor }]} />
      {withFooterButtons && (
        <Shimmer backgroundColor={placeholderColor} highlightColor={highlightColor}>
          <Block style={styles.button} />
        </Shimmer>
      )}
    </View>
  );
}
