import { View, type ViewProps } from 'react-native';
import type { StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { useColor } from '../theme/themeHooks';
import { defineStyles, useThemed } from '../theme/useThemed';
import { ESkeletonComponents } from './ESkeletonComponents';
import { Block, Shimmer } from './Shimmer';
import { TextSkeleton } from './TextSkeleton';

const DEFAULT_MAIN_BANNER_SKELETON_BG_CONTAINER_COLOR = 'grey.1';
const DEFAULT_MAIN_BANNER_SKELETON_BG_PLACEHOLDER_COLOR = 'grey.2';
const DEFAULT_MAIN_BANNER_SKELETON_HIGHLIGHT_COLOR = 'grey.1';

const defaultStyles = defineStyles({
  // `paddingBottom` is a percentage of the width, so a wider banner is also higher.
  container: { width: '100%', paddingTop: 33, paddingBottom: '51%', paddingHorizontal: 20 },
  title: { width: '50%', height: 35 },
  descriptionContainer: { marginTop: 10, marginBottom: 16 },
  description: { width: '100%', height: 20, marginTop: 6 },
  button: { width: 110, height: 44, borderRadius: 22 },
  subtext: { width: '60%', height: 30, marginTop: 16 },
});

export interface MainBannerSkeletonProps extends ViewProps {
  bgContainerColor?: ColorToken;
  bgPlaceholderColor?: ColorToken;
  highlightColor?: ColorToken;
  styles?: StylesOf<typeof defaultStyles>;
}

/** For a large marketing banner. */
export function MainBannerSkeleton(ownProps: MainBannerSkeletonProps) {
  const [props, styles] = useThemed(ESkeletonComponents.MainBannerSkeleton, ownProps, defaultStyles);
  const {
    bgContainerColor = DEFAULT_MAIN_BANNER_SKELETON_BG_CONTAINER_COLOR,
    bgPlaceholderColor = DEFAULT_MAIN_BANNER_SKELETON_BG_PLACEHOLDER_COLOR,
    highlightColor = DEFAULT_MAIN_BANNER_SKELETON_HIGHLIGHT_COLOR,
    style,
    ...rest
  } = props;
  const backgroundColor = useColor(bgContainerColor);

  return (
    <View {...rest} style={[styles.container, style, { backgroundColor }]}>
      <TextSkeleton rowsValue={1} rowStyle={styles.title} />
      <TextSkeleton rowsValue={3} rowStyle={styles.description} containerStyle={styles.descriptionContainer} />
      <Shimmer backgroundColor={bgPlaceholderColor} highlightColor={highlightColor}>
        <Block style={styles.button} />
      </Shimmer>
      <TextSkeleton rowsValue={1} rowStyle={styles.subtext} />
    </View>
  );
}
