import { View, type ViewProps } from 'react-native';
import type { StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { useColor } from '../theme/themeHooks';
import { defineStyles, useThemed } from '../theme/useThemed';
import { ESkeletonComponents } from './ESkeletonComponents';
import { Block, Shimmer } from './Shimmer';
import { TextSkeleton } from './TextSkeleton';

const DEFAULT_BRAZE_SKELETON_BG_COLOR = 'grey.1';
const DEFAULT_BRAZE_SKELETON_PLACEHOLDER_COLOR = 'grey.2';

const defaultStyles = defineStyles({
  container: { width: '100%', height: 271, justifyContent: 'center', paddingHorizontal: 20 },
  content: { width: '50%' },
  title: { width: '80%', height: 30 },
  descriptionContainer: { marginTop: 8, marginBottom: 20 },
  description: { width: '100%', height: 15, marginTop: 6 },
  button: { width: 135, height: 50, borderRadius: 25 },
});

export interface BrazeBannerSkeletonProps extends ViewProps {
  backgroundColor?: ColorToken;
  placeholderColor?: ColorToken;
  highlightColor?: ColorToken;
  styles?: StylesOf<typeof defaultStyles>;
}

/** For a marketing banner: a title, a description and a button. */
export function BrazeBannerSkeleton(ownProps: BrazeBannerSkeletonProps) {
  const [props, styles] = useThemed(ESkeletonComponents.BrazeBannerSkeleton, ownProps, defaultStyles);
  const {
    backgroundColor = DEFAULT_BRAZE_SKELETON_BG_COLOR,
    placeholderColor = DEFAULT_BRAZE_SKELETON_PLACEHOLDER_COLOR,
    highlightColor,
    style,
    ...rest
  } = props;
  const background = { backgroundColor: useColor(backgroundColor) };

  return (
    <View testID="Braze Banner Skeleton" {...rest} style={[styles.container, background, style]}>
      <View style={styles.content}>
        <TextSkeleton rowsValue={1} rowStyle={styles.title} />
        <TextSkeleton rowsValue={2} rowStyle={styles.description} containerStyle={styles.descriptionContainer} />
        <Shimmer backgroundColor={placeholderColor} highlightColor={highlightColor}>
          <Block style={styles.button} />
        </Shimmer>
      </View>
    </View>
  );
}
