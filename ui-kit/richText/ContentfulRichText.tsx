/*
 * Draws a document of the content service as wrapped text with links and inline pictures. The
 * styles are gathered once at the top: the defaults, the theme's styles and the caller's map go
 * through useThemedStyles, and the shorthand props are composed onto the result. That single map
 * then travels down the recursive RichTextNodeView, which looks styles up by node type and by
 * mark.
 */
import { View, type ViewProps } from 'react-native';
import type { ImageProps } from '../elements/Image';
import { composeStyles } from '../styles/composeStyles';
import type { AnyStyle, StyleMap } from '../styles/Style';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';
import { ERichTextMarkTypes, ERichTextNodeTypes, type RichTextNode } from './RichTextNode';
import { RichTextNodeView } from './RichTextNodeView';

export enum ERichTextComponents {
  ContentfulRichText = 'ContentfulRichText',
}

const defaultStyles = defineStyles({
  container: {},
  image: {},
  [ERichTextNodeTypes.DOCUMENT]: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignItems: 'center',
    alignContent: 'center',
  },
  [ERichTextNodeTypes.PARAGRAPH]: {},
  [ERichTextNodeTypes.TEXT]: { font: 'primary.main', fontSize: 12, lineHeight: 16, color: 'common.black' },
  [ERichTextNodeTypes.HYPERLINK]: {
    color: 'common.black',
    fontSize: 12,
    lineHeight: 16,
    textDecorationLine: 'underline',
  },
  [ERichTextNodeTypes.IMAGE]: {},
  [ERichTextMarkTypes.ITALIC]: { fontStyle: 'italic' },
});

export interface ContentfulRichTextProps extends ViewProps {
  data?: RichTextNode | null;
  /** Without the brand's URL, links to entries of the content service, such as pages, do nothing. */
  baseUrl?: string;
  textStyle?: AnyStyle;
  imageContainerStyles?: AnyStyle;
  imageProps?: Omit<ImageProps, 'uri' | 'source'>;
  /** The keys are node types ("paragraph"), text formats ("italic"), "container" and "image". */
  styles?: StyleMap;
}

export function ContentfulRichText(props: ContentfulRichTextProps) {
  const { data, baseUrl, textStyle, imageContainerStyles, imageProps, style, styles: ownStyles, ...rest } = props;
  const { baseStyles } = useComponent(ERichTextComponents.ContentfulRichText);
  // textStyle goes to the text and link entries as well as to paragraphs, because those set their
  // own font size and would override one inherited from the paragraph. The picture's style has to
  // be merged here, since RichTextNodeView passes styles.image after imageProps.
  const styles = composeStyles(useThemedStyles(defaultStyles, baseStyles, ownStyles), {
    image: imageProps?.style,
    [ERichTextNodeTypes.IMAGE]: imageContainerStyles,
    [ERichTextNodeTypes.PARAGRAPH]: textStyle,
    [ERichTextNodeTypes.TEXT]: textStyle,
    [ERichTextNodeTypes.HYPERLINK]: textStyle,
  });
  // This check must stay below the hooks, which React needs in the same order on every render. An
  // empty object counts as no document.
  if (!data || Object.keys(data).length === 0) return null;

  return (
    <View {...rest} style={[styles.container, style]}>
      <RichTextNodeView node={data} styles={styles} baseUrl={baseUrl} imageProps={imageProps} />
    </View>
  );
}
