import { alertBannerParser, assembledContentParser, serviceDetailsParser } from './contentParsers';

const ignore = () => undefined;

test('colors and switches are converted, and omitted if they can’t be parsed', () => {
  const switches = { showGlobalAlertBanner: 'false', isDismissible: true, showOnCheckout: 'perhaps' };
  expect(alertBannerParser({ textColor: 'fff', backgroundColor: 'darkish', ...switches }, ignore)).toEqual({
    textColor: '#fff',
    showGlobalAlertBanner: false,
    isDismissible: true,
  });
});

test.each(['//cdn.example/a.png', { uri: '//cdn.example/a.png' }, { url: '//cdn.example/a.png' }])(
  'the image URL is found in %j',
  (icon) => {
    expect(assembledContentParser({ signUpBanner: { icon } }, ignore)).toEqual({
      signUpBanner: { icon: { uri: '//cdn.example/a.png' } },
    });
    expect(serviceDetailsParser({ goServiceAssetUrl: icon }, ignore)).toEqual({
      goServiceAssetUrl: '//cdn.example/a.png',
    });
  },
);

test.each([
  ['//cdn.example/guide.pdf', 'https://cdn.example/guide.pdf'],
  ['www.brand.example/guide', 'https://www.brand.example/guide'],
  ['http://brand.example', 'http://brand.example'],
])('the URL %s becomes %s', (link, address) => {
  const read = assembledContentParser({ mobileAppIngredientsPdfV2: { link } }, ignore);
  expect(read).toEqual({ mobileAppIngredientsPdfV2: { link: address } });
});

test('a rich text in place of a string is converted to plain text', () => {
  const words = (...values: string[]) => ({
    nodeType: 'paragraph',
    content: values.map((value) => ({ nodeType: 'text', value })),
  });
  const description = { nodeType: 'document', content: [words('Crisp, ', 'sweet'), words('and hot.')] };
  expect(assembledContentParser({ whatsNew: { cards: [{ description }] } }, ignore)).toEqual({
    whatsNew: { cards: [{ description: 'Crisp, sweet\nand hot.' }] },
  });
});
