import { View, type ViewProps } from 'react-native';
import type { StylesOf } from '../styles/Style';
import type { ColorToken, ComponentThemeEntry } from '../theme/ThemeObject';
import { useColor, useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';
import { ESkeletonComponents } from './ESkeletonComponents';
import { Block, Shimmer } from './Shimmer';
import { TextSkeleton } from './TextSkeleton';

const DEFAULT_EXPLORE_MORE_CARD_SKELETON_BG_COLOR = 'grey.2';
const DEFAULT_EXPLORE_MORE_CARD_SKELETON_HIGHLIGHT_COLOR = 'grey.1';
const DEFAULT_EXPLORE_MORE_CARD_SKELETON_BORDER_COLOR = 'grey.4';

const defaultStyles = defineStyles({
  wrapper: {},
  container: { width: 330, borderRadius: 6, borderWidth: 1, marginTop: 12, marginRight: 12 },
  image: { width: '100%', height: 250, borderTopLeftRadius: 6, borderTopRightRadius: 6 },
  contentContainer: { padding: 24, paddingBottom: 42 },
  label: { width: '50%', height: 14, alignSelf: 'center' },
  headerContainer: { marginTop: 6, marginBottom: 8 },
  header: { width: '80%', height: 20, alignSelf: 'center', marginTop: 6 },
  description: { width: '100%', height: 16, marginTop: 6 },
  buttonContainer: { flexDirection: 'row', justifyContent: 'center', top: -25 },
  button: { width: 160, height: 50, borderRadius: 24 },
});

export interface ExploreMoreCardSkeletonProps extends ViewProps {
  backgroundColor?: ColorToken;
  highLightColor?: ColorToken;
  borderColor?: ColorToken;
  styles?: StylesOf<typeof defaultStyles>;
}

/** For any marketing card. Unlike elsewhere, the theme's props override the caller's. */
export function ExploreMoreCardSkeleton(ownProps: ExploreMoreCardSkeletonProps) {
  const key = ESkeletonComponents.ExploreMoreCardSkeleton;
  const { baseProps, baseStyles } = useComponent<ComponentThemeEntry<ExploreMoreCardSkeletonProps>>(key);
  const props = { ...ownProps, ...baseProps };
  const {
    backgroundColor = DEFAULT_EXPLORE_MORE_CARD_SKELETON_BG_COLOR,
    highLightColor = DEFAULT_EXPLORE_MORE_CARD_SKELETON_HIGHLIGHT_COLOR,
    borderColor = DEFAULT_EXPLORE_MORE_CARD_SKELETON_BORDER_COLOR,
    styles: ownStyles,
    style,
    ...rest
  } = props;
  const styles = useThemedStyles(defaultStyles, baseStyles, ownStyles);
  const border = { borderColor: useColor(borderColor) };

  return (
    <View {...rest} style={[styles.wrapper, style]}>
      <View style={[styles.container, border]}>
        <Shimmer backgroundColor={backgroundColor} highlightColor={highLightColor}>
          <Block style={styles.image} />
        </Shimmer>
        <View style={styles.contentContainer}>
          <TextSkeleton rowsValue={1} rowStyle={styles.label} />
          <TextSkeleton rowsValue={2} rowStyle={styles.header} containerStyle={styles.headerContainer} />
          <TextSkeleton rowsValue={2} rowStyle={styles.description} />
        </View>
      </View>
      <View style={styles.buttonContainer}>
        <Shimmer backgroundColor={backgroundColor} highlightColor={highLightColor}>
          <Block style={styles.button} />
        </Shimmer>
      </View>
    </View>
  );
}
