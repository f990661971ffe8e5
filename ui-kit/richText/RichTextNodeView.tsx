/*
 * Turns a node and its descendants into nested Text elements, so that blocks and links flow as one
 * text. The component calls itself for the children and hands the styles, base URL and picture
 * properties down unchanged. Before each child, gapBetween chooses a separator by looking at the
 * previous sibling, and the switch then picks the element for the node's type.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { getInlineLinkProps } from '../accessibility/getInlineLinkProps';
import { openUrl } from '../device/openUrl';
import { Image, type ImageProps } from '../elements/Image';
import { Text } from '../elements/Text';
import type { FlatStyles } from '../styles/Style';
import { formatAssetURL } from './formatAssetURL';
import { ERichTextNodeTypes, type RichTextNode } from './RichTextNode';

interface RichTextNodeViewProps {
  node: RichTextNode;
  styles: Partial<FlatStyles>;
  baseUrl?: string;
  imageProps?: ImageProps;
}

/** All other nodes are blocks, such as paragraphs, headings and list items. */
const INLINE_NODES: (string | undefined)[] = [
  ERichTextNodeTypes.TEXT,
  ERichTextNodeTypes.HYPERLINK,
  ERichTextNodeTypes.WEB_LINK,
  ERichTextNodeTypes.FILE_LINK,
  ERichTextNodeTypes.IMAGE,
];

const isOfList = ({ nodeType = '' }: RichTextNode) => nodeType.includes('list');

/** The space or line break before a block, which would otherwise touch the previous word. */
function gapBetween(previous: RichTextNode | undefined, next: RichTextNode) {
  // The first child never gets a gap, so a list adds one line break and its first item adds none.
  // "Dip:" and then a list of "Milk" and "Nuts" become "Dip:\nMilk\nNuts".
  if (!previous || INLINE_NODES.includes(next.nodeType)) return null;
  return isOfList(previous) || isOfList(next) ? '\n' : ' ';
}

function addressOfLink({ data }: RichTextNode, baseUrl?: string) {
  const { file, document, nameInUrl } = data?.target?.fields ?? {};
  const ownAddress = formatAssetURL(data?.uri ?? file?.url);
  // Without a base URL the search ends here, even if the entry has a document. With one, the
  // document's file wins over the page name, which is joined with a slash, so baseUrl must not end
  // with one.
  if (ownAddress || !baseUrl) return ownAddress;
  return formatAssetURL(document?.fields?.file?.url) || (nameInUrl ? `${baseUrl}/${nameInUrl}` : undefined);
}

export function RichTextNodeView({ node, ...shared }: RichTextNodeViewProps) {
  const { styles, baseUrl, imageProps } = shared;
  const ownStyle = styles[node.nodeType ?? ''];
  // Marks follow the node's own style in their given order, so a later one wins where two set the
  // same property.
  const runStyle = [ownStyle, node.marks?.map(({ type = '' }) => styles[type])];
  // Several children can have the same type.
  const children = node.content?.map((child, position) => (
    <Fragment key={`${child.nodeType}_${position}`}>
      {gapBetween(node.content?.[position - 1], child)}
      <RichTextNodeView node={child} {...shared} />
    </Fragment>
  ));

  switch (node.nodeType) {
    case ERichTextNodeTypes.DOCUMENT:
      return <Text style={ownStyle}>{children}</Text>;
    case ERichTextNodeTypes.TEXT:
      return node.value ? <Text style={runStyle}>{node.value}</Text> : null;
    case ERichTextNodeTypes.HYPERLINK:
    case ERichTextNodeTypes.WEB_LINK:
    case ERichTextNodeTypes.FILE_LINK: {
      const address = addressOfLink(node, baseUrl);
      // Web and file links have no default style of their own, so the entry link's style is the
      // base for all three types.
      const linkStyle = [styles[ERichTextNodeTypes.HYPERLINK], runStyle];
      return (
        <Text {...(address ? getInlineLinkProps(() => openUrl(address)) : undefined)} style={linkStyle}>
          {children}
        </Text>
      );
    }
    case ERichTextNodeTypes.IMAGE: {
      const uri = formatAssetURL(node.data?.target?.fields?.icon?.fields?.file?.url);
      return uri ? (
        <View style={ownStyle}>
          <Image {...imageProps} uri={uri} style={styles.image} />
        </View>
      ) : null;
    }
    // Show the content of unknown nodes. Otherwise, words would be missing, for example in a legal notice.
    default:
      return (
        <Text style={runStyle}>
          {node.value}
          {children}
        </Text>
      );
  }
}
