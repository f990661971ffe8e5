/** Holds any text until `isFull` is set, and then only what takes no more room than before. */
function aStorage() {
  const texts = new Map<string, string>();
  const storage = {
    isFull: false,
    getItem: (key: string) => texts.get(key) ?? null,
    setItem(key: string, text: string) {
      if (storage.isFull && text.length > (texts.get(key)?.length ?? 0)) throw new Error('Full');
      texts.set(key, text);
    },
    removeItem: (key: string) => void texts.delete(key),
    clear: () => texts.clear(),
  };
  return storage;
}

function openPage(): typeof import('./appTab.web') {
  jest.resetModules();
  return require('./appTab.web');
}

function openBrowser() {
  const events = new EventTarget();
  const tab = { sessionStorage: aStorage(), localStorage: aStorage(), location: { reload: jest.fn() } };
  Object.assign(globalThis, tab, {
    document: new EventTarget(),
    addEventListener: events.addEventListener.bind(events),
    removeEventListener: events.removeEventListener.bind(events),
  });
  return { ...tab, events };
}

test('a replaced tab whose storage is full does not become active again', () => {
  const { events, localStorage, location, sessionStorage } = openBrowser();
  openPage().becomeActiveTab();
  sessionStorage.isFull = true;

  localStorage.setItem('appTab', 'the other tab');
  events.dispatchEvent(new Event('storage'));

  expect(location.reload).toHaveBeenCalledTimes(1);
  expect(openPage().wasReplacedByAnotherTab).toBe(true);
  expect(openPage().wasReplacedByAnotherTab).toBe(false);
});

test('a tab that is restored after hours has forgotten its customer, even if the browser was killed', () => {
  const { sessionStorage } = openBrowser();
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  const reopenAfter = (hours: number) => {
    now.mockReturnValue(Date.now() + hours * 3_600_000);
    openPage().becomeActiveTab();
    return sessionStorage.getItem('credentials');
  };
  openPage().becomeActiveTab();
  sessionStorage.setItem('credentials', 'of Alex');

  expect(reopenAfter(3)).toBe('of Alex');
  expect(reopenAfter(5)).toBeNull();
});
