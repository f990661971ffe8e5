type Texts = Record<string, string>;

const aStorage = (): Texts =>
  Object.create({
    getItem(this: Texts, key: string) {
      return this[key] ?? null;
    },
    setItem(this: Texts, key: string, text: string) {
      this[key] = text;
    },
    removeItem(this: Texts, key: string) {
      delete this[key];
    },
  });

test('a tab that was loading while the customer signed out in another tab forgets them, too', async () => {
  const ofTab = aStorage();
  Object.assign(globalThis, { localStorage: aStorage(), sessionStorage: ofTab, addEventListener: () => {} });
  const { deleteStaleSecrets, secureStorage }: typeof import('./secureStorage.web') = require('./secureStorage.web');
  await secureStorage.setItem('credentials', 'of Alex');
  await secureStorage.setItem('state', 'of Alex');
  const copies = { ...ofTab };

  await secureStorage.removeItem('credentials');
  Object.assign(ofTab, copies);
  deleteStaleSecrets();
  expect([ofTab.credentials, ofTab.state]).toEqual([undefined, 'of Alex']);
});
