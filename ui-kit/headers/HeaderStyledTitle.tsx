import { UtilityLink } from '../buttons/namedButtons';
import type { AnyStyle, StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { ENavHeaderComponents } from './ENavHeaderComponents';
import { startCase } from './startCase';

export const DEFAULT_HEADER_STYLED_TITLE_NUMBER_OF_LINES = 1;

const defaultStyles = defineStyles({ container: {}, text: {} });

export interface HeaderStyledTitleProps {
  title?: string;
  titleStyle?: AnyStyle;
  numberOfLines?: number;
  onPress?: () => void;
  style?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** A text link in a header, such as "Sign Out", not the page's title. */
export function HeaderStyledTitle(ownProps: HeaderStyledTitleProps) {
  const [props, styles] = useThemed(ENavHeaderComponents.HeaderStyledTitle, ownProps, defaultStyles);
  const { title, titleStyle, numberOfLines = DEFAULT_HEADER_STYLED_TITLE_NUMBER_OF_LINES, onPress, style } = props;

  return (
    <UtilityLink
      testID={`Account${startCase(title)}Button`}
      text={title}
      numberOfLines={numberOfLines}
      onPress={onPress}
      styles={{ container: [styles.container, style], text: [styles.text, titleStyle] }}
    />
  );
}
