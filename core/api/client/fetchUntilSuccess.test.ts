import { createFetchUntilSuccess } from './fetchUntilSuccess';
import { pause } from './pause';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a call is repeated after errors and exceptions, until it succeeds', async () => {
  const call = jest
    .fn()
    .mockResolvedValueOnce({ error: { status: 500 } })
    .mockRejectedValueOnce(new Error('not yet'))
    .mockResolvedValue({ data: 'found' });
  const result = createFetchUntilSuccess(call);
  await jest.advanceTimersByTimeAsync(200);

  expect(await result).toEqual({ data: 'found' });
  expect(jest.getTimerCount()).toBe(0);
});

test('it fails after the timeout, even while an attempt is running', async () => {
  const call = jest.fn(() => pause(8000).then(() => ({ error: { status: 500 } })));
  const result = createFetchUntilSuccess(call, 20_000, 10_000);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await result).toEqual({ error: { status: 'FETCH_ERROR' } });

  await jest.runAllTimersAsync();
  expect(call).toHaveBeenCalledTimes(2);
});
