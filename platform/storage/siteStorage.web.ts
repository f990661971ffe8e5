type SiteStorage = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>;

/** For a browser that refuses site data: it lasts as long as the page. */
function inMemory(): SiteStorage {
  const texts = new Map<string, string>();
  return {
    getItem: (key) => texts.get(key) ?? null,
    setItem: (key, text) => void texts.set(key, text),
    removeItem: (key) => void texts.delete(key),
  };
}

/** Merely naming a storage throws where site data is refused. */
function openSiteStorage(open: () => Storage): SiteStorage {
  try {
    const storage = open();
    storage.setItem('isAllowed', 'yes');
    storage.removeItem('isAllowed');
    return storage;
  } catch {
    return inMemory();
  }
}

export const siteStorage = openSiteStorage(() => localStorage);
export const tabStorage = openSiteStorage(() => sessionStorage);
