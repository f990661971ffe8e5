import { View, type ViewProps } from 'react-native';
import { composeStyles } from '../styles/composeStyles';
import type { AnyStyle, StyleMap } from '../styles/Style';
import type { ColorToken, ComponentThemeEntry } from '../theme/ThemeObject';
import { useComponent, useTransformConfigStyle } from '../theme/themeHooks';
import { ESkeletonComponents } from './ESkeletonComponents';
import { Block, Shimmer } from './Shimmer';

const DEFAULT_TEXT_SKELETON_ROWS = 1;
const DEFAULT_TEXT_SKELETON_PLACEHOLDER_BG_COLOR = 'grey.2';
const DEFAULT_TEXT_SKELETON_HIGHLIGHT_COLOR = 'grey.1';

export interface TextSkeletonProps extends ViewProps {
  rowsValue?: number;
  placeholderBgColor?: ColorToken;
  highlightColor?: ColorToken;
  /** The caller or the theme must set it, because the rows have no default size. */
  rowStyle?: AnyStyle;
  containerStyle?: AnyStyle;
  styles?: StyleMap<'container' | 'row'>;
}

export function TextSkeleton(ownProps: TextSkeletonProps) {
  const entry = useComponent<ComponentThemeEntry<TextSkeletonProps>>(ESkeletonComponents.TextSkeleton);
  const {
    rowsValue = DEFAULT_TEXT_SKELETON_ROWS,
    placeholderBgColor = DEFAULT_TEXT_SKELETON_PLACEHOLDER_BG_COLOR,
    highlightColor = DEFAULT_TEXT_SKELETON_HIGHLIGHT_COLOR,
    rowStyle,
    containerStyle,
    styles: ownStyles,
    style,
    ...rest
  } = { ...entry.baseProps, ...ownProps };
  const baseStyles = useTransformConfigStyle(entry.baseStyles);
  const styles = composeStyles(baseStyles, { container: containerStyle, row: rowStyle }, ownStyles);

  return (
    <View {...rest} style={[styles.container, style]}>
      <Shimmer backgroundColor={placeholderBgColor} highlightColor={highlightColor}>
        {Array.from({ length: rowsValue }, (_, row) => (
          <Block key={row} style={styles.row} />
        ))}
      </Shimmer>
    </View>
  );
}
