/*
 * Renders a node as nested Text, recursing through RichTextRun with the same styles, base URL and
 * picture properties at each level. Paragraphs, text, links and pictures have their own branches.
 * Other types fall to the default branch, which closes its content with a space, so the list items
 * "Milk" and "Nuts" come out as separate words.
 */
import { View } from 'react-native';
import { inlineLinkProps } from '../accessibility/inlineLinkProps';
import { openAddress } from '../device/openAddress';
import { Image, type ImageProps } from '../elements/Image';
import { Text } from '../elements/Text';
import type { FlatStyles } from '../styles/Style';
import { formatAssetURL } from './formatAssetURL';
import { ERichTextNodeTypes, type RichTextNode } from './RichTextNode';

interface RichTextRunProps {
  node: RichTextNode;
  styles: Partial<FlatStyles>;
  baseUrl?: string;
  imageProps?: ImageProps;
}

function addressOfLink({ data }: RichTextNode, baseUrl?: string) {
  const { file, document, nameInUrl } = data?.target?.fields ?? {};
  // An empty uri is kept and doesn't fall back to the file, because ?? skips just null and
  // undefined.
  const ownAddress = formatAssetURL(data?.uri ?? file?.url);
  if (ownAddress || !baseUrl) return ownAddress;
  return formatAssetURL(document?.fields?.file?.url) || (nameInUrl ? `${baseUrl}/${nameInUrl}` : undefined);
}

/** One node with all that it holds, as part of a single flow of text. */
export function RichTextRun({ node, ...shared }: RichTextRunProps) {
  const { styles, baseUrl, imageProps } = shared;
  const ownStyle = styles[node.nodeType ?? ''];
  const runStyle = [ownStyle, node.marks?.map(({ type = '' }) => styles[type])];
  // Keyed by position: a document may hold the same words or the same link twice.
  const children = node.content?.map((child, position) => (
    <RichTextRun key={`${child.nodeType}_${position}`} node={child} {...shared} />
  ));

  switch (node.nodeType) {
    case ERichTextNodeTypes.DOCUMENT:
      return <Text style={ownStyle}>{children}</Text>;
    case ERichTextNodeTypes.PARAGRAPH:
      return <Text style={runStyle}>{children}</Text>;
    case ERichTextNodeTypes.TEXT:
      return node.value ? <Text style={runStyle}>{node.value}</Text> : null;
    case ERichTextNodeTypes.HYPERLINK:
    case ERichTextNodeTypes.WEB_LINK:
    case ERichTextNodeTypes.FILE_LINK: {
      // The result can be an empty string or undefined. Both mean that the words are shown without
      // link properties.
      const address = addressOfLink(node, baseUrl);
      // runStyle comes second, so marks and an entry for the link's own type can override the
      // shared link style.
      const linkStyle = [styles[ERichTextNodeTypes.HYPERLINK], runStyle];
      return (
        <Text {...(address ? inlineLinkProps(() => openAddress(address)) : undefined)} style={linkStyle}>
          {children}
        </Text>
      );
    }
    case ERichTextNodeTypes.IMAGE: {
      const uri = formatAssetURL(node.data?.target?.fields?.icon?.fields?.file?.url);
      // styles.image is set after the spread and replaces imageProps.style, so a caller's picture
      // style must already be part of the styles map.
      return uri ? (
        <View style={ownStyle}>
          <Image {...imageProps} uri={uri} style={styles.image} />
        </View>
      ) : null;
    }
    // Headings, lists, tables: a legal text may not lose a word, nor run two of them together.
    default:
      return (
        <Text style={runStyle}>
          {node.value}
          {children}{' '}
        </Text>
      );
  }
}
