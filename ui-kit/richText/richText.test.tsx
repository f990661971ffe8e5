/*
 * Checks rich text by rendering whole ContentfulRichText documents and looking at what a reader
 * gets: the words, their styles, the pictures and the addresses that open. Small builders make the
 * nodes, and phone records the opened addresses. The cases go from empty documents through
 * separators, repeated runs and pictures to links with and without a base URL.
 */
import { phone } from '@corvane/platform/testing';
import { screen, userEvent } from '@testing-library/react-native';
import { renderThemed } from '../testing/renderThemed';
import { ContentfulRichText } from './ContentfulRichText';
import type { RichTextNode } from './RichTextNode';

/**
 * The same shape serves as an icon, as a document and, for a file link, as the link's whole
 * target.
 */
const asset = (url: string) => ({ fields: { file: { url } } });
const text = (value: string, ...marks: string[]) => ({
  nodeType: 'text',
  value,
  marks: marks.map((type) => ({ type })),
});
const paragraph = (...content: RichTextNode[]) => ({ nodeType: 'paragraph', content });
const documentOf = (...content: RichTextNode[]) => ({ nodeType: 'document', content });

test.each([[undefined], [null], [{}]])('the document %j draws nothing', (data) => {
  renderThemed(<ContentfulRichText data={data} />);
  expect(screen.toJSON()).toBeNull();
});

test('all words run together with their marks, and broken nodes are left out', () => {
  const item = (words: string) => ({ nodeType: 'list-item', content: [paragraph(text(words))] });
  const data = documentOf(
    { nodeType: 'heading-1', content: [text('Allergens')] },
    paragraph(text('Dip:')),
    { nodeType: 'unordered-list', content: [item('Milk'), item('Nuts')] },
    paragraph(text('Salt ', 'italic', 'bold'), text(''), { nodeType: 'embedded-entry-inline' }),
    { nodeType: 'paragraph' },
    paragraph(text('warning', 'code')),
  );
  renderThemed(<ContentfulRichText data={data} textStyle={{ fontSize: 9 }} styles={{ bold: { fontWeight: '900' } }} />);

  // The default normalizer would turn line breaks into spaces and hide the list's layout. This one
  // merges spaces alone: after "Salt " come the gaps before the empty paragraph and before the
  // last one, three spaces that count as one.
  const withItsLines = { normalizer: (words: string) => words.replace(/ +/g, ' ') };
  expect(screen.root).toHaveTextContent('Allergens Dip:\nMilk\nNuts\nSalt warning', withItsLines);
  // Italic comes from the defaults, bold from styles, and 9 replaces the default size of 12
  // through textStyle.
  expect(screen.getByText('Salt')).toHaveStyle({ fontStyle: 'italic', fontWeight: '900', fontSize: 9 });
});

test('equal runs are neither dropped nor doubled when the content changes', () => {
  const runs = (letters: string) => (
    <ContentfulRichText data={documentOf(paragraph(...[...letters].map((letter) => text(letter))))} />
  );
  renderThemed(runs('aab'));
  // All three runs have the type "text", so the position in the key tells them apart. From "aab"
  // to "baa" the keys stay, and the words at positions 0 and 2 change.
  screen.rerender(runs('baa'));
  expect(screen.root).toHaveTextContent('baa');
});

test("an inline picture gets a whole address and the caller's picture properties", () => {
  const icon = {
    nodeType: 'embedded-entry-inline',
    data: { target: { fields: { icon: asset('//cdn.example/salt.png') } } },
  };
  renderThemed(<ContentfulRichText data={documentOf(icon)} imageProps={{ testID: 'salt', style: { width: 12 } }} />);
  expect(screen.getByTestId('salt')).toHaveProp('source', { uri: 'https://cdn.example/salt.png' });
  expect(screen.getByTestId('salt')).toHaveStyle({ width: 12 });
});

test.each([
  ['https://brand.example', { nameInUrl: 'nutrition' }, ['https://brand.example/nutrition']],
  [
    'https://brand.example',
    { nameInUrl: 'nutrition', document: asset('//cdn.example/a.pdf') },
    ['https://cdn.example/a.pdf'],
  ],
  ['https://brand.example', { document: asset('javascript:alert(1)') }, []],
  ['https://brand.example', undefined, []],
  [undefined, { document: asset('//cdn.example/a.pdf') }, []],
])('under %s a link to %j opens %j', async (baseUrl, fields, opened) => {
  const link = { nodeType: 'entry-hyperlink', data: { target: { fields } }, content: [text('Guide')] };
  renderThemed(<ContentfulRichText data={documentOf(link)} baseUrl={baseUrl} />);
  // The words are looked up by text and not by the link role, because a link without an address
  // gets no link properties.
  await userEvent.press(screen.getByText('Guide'));
  expect(phone.openedUrls).toEqual(opened);
});

test.each([
  [{ nodeType: 'hyperlink', data: { uri: 'https://brand.example/allergens' } }, 'https://brand.example/allergens'],
  [{ nodeType: 'asset-hyperlink', data: { target: asset('//cdn.example/a.pdf') } }, 'https://cdn.example/a.pdf'],
])('without a site, %j opens %s', async (link, address) => {
  const words = [text('Details at '), { ...link, content: [text('our guide')] }, text(' or ask us.')];
  renderThemed(<ContentfulRichText data={documentOf(paragraph(...words))} />);
  // Inline nodes get no gap, so the spaces here are those in the words themselves.
  expect(screen.root).toHaveTextContent('Details at our guide or ask us.');
  await userEvent.press(screen.getByRole('link', { name: 'our guide' }));
  expect(phone.openedUrls).toEqual([address]);
});
