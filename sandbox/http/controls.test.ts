/**
 * Calls the sandbox's controls over HTTP, as a shell would. The helper posts a JSON list of
 * arguments and returns the status with the raw text, so that one comparison covers both.
 */
const control = async (url: string, name: string, list: unknown[]) => {
  const request = { method: 'POST', headers: { 'content-type': 'application/json' }, body: JSON.stringify(list) };
  const response = await fetch(`${url}/control/${name}`, request);
  return [response.status, await response.text()];
};

test('a shell’s controls say what they expect, and do what they are told', async () => {
  const { url, catalog } = await startSandbox();

  // Each row has a control, unsuitable arguments and the expected complaint. For example, 9e15
  // exceeds the limit of `clock/advance`, which is 365 * 86,400,000 = 31,536,000,000 milliseconds.
  for (const [name, list, complaint] of [
    ['flags/setRemoteConfig', [{ showNothing: false }], /No flag showNothing. There are: .*showPromocode/],
    ['catalog/setPrice', ['hearth-classic', 'x'], /expected number/],
    ['faults/add', ['GET /menuu', { status: 500 }], /No route begins so/],
    ['clock/set', ['tomorrow'], /Expected an instant/],
    ['clock/advance', [9e15], /expected number to be/],
    ['clock/sett', [], /No control clock\/sett. There are: .*clock\/set/],
  ] as const) {
    // The name is on both sides so that a failure shows which row it was.
    expect([name, ...(await control(url, name, [...list]))]).toEqual([
      name,
      expect.any(Number),
      expect.stringMatching(complaint),
    ]);
  }

  // The number 2001 becomes the string "2001" on the way, so the next line finds the store by it.
  expect(await control(url, 'catalog/closeStore', [2001])).toEqual([200, '{}']);
  expect(catalog.storeOf('ZAQ', '2001').facilityStatus).toBe('TEMP_CLOSED');
  expect(await control(url, 'faults/add', ['GET /order/PICKUP/timeslots', { status: 500 }])).toEqual([200, '{}']);
  expect(await control(url, 'accounts/endSessions', ['ZAQ', 'sam@example.com'])).toEqual([200, '{}']);
  expect(await control(url, 'teams/set', ['ZAQ', 'sam@example.com', ['baseball-1']])).toEqual([200, '{}']);
});
