import { startApp } from '../../testing/startApp';

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: the Redux store has the same ids of a menu if the server sends them as numbers',
  async (brand) => {
    const { getState } = await startApp({ brand, restaurant: true });
    const usual = getState().menu;
    const other = await startApp({ brand, restaurant: true, before: ({ answers }) => answers.setOther(true) });
    const { idInApp, idInSandbox } = other.sandbox.answers;

    /** Ids that are still numbers are missing, so the comparison below fails. */
    function idsIn(value: unknown, place = ''): string[] {
      if (value && typeof value === 'object') {
        const fields = Object.entries(value).filter(([name]) => name !== 'topSections');
        const isList = Array.isArray(value);
        return fields.flatMap(([name, field]) => idsIn(field, isList ? place : `${place} ${idInSandbox(name)}`));
      }
      const id = idInSandbox(value);
      return typeof value === 'string' && idInApp(id) !== id ? [`${place}: ${id}`] : [];
    }
    // The fields of an object may be in any order.
    expect(idsIn(other.getState().menu).sort()).toEqual(idsIn(usual).sort());
  },
);
