import { monitoring } from '@corvane/platform';
import { callsTo } from '@corvane/platform/testing';
import { LogLevel } from './LogLevel';
import { logger } from './logger';

const event = { eventType: 'menu', eventName: 'load' };
const labels = { message: 'load', type: 'menu', 'workflow.name': 'load' };
const crashTexts = () => callsTo('crashReports', 'recordError').map(([error]) => (error as Error).message);

test('an event is sent as one span with flat attributes, before the call returns', async () => {
  const logged = logger({ ...event, params: { store: null, error: { code: 7 }, ids: ['a'], none: {} } });

  const payload = { 'payload.store': 'undefined', 'payload.error.code': 7, 'payload.ids.0': 'a' };
  expect(callsTo('monitoring')).toEqual([['LOG.EVENT', { ...payload, ...labels, level: 'EVENT' }]]);
  await logged;
  expect(crashTexts()).toEqual([]);
});

test('an error goes to the monitoring and, without native stacks, to the crash reporter', async () => {
  const error = Object.assign(new Error('boom'), { nativeStackIOS: [] });
  await logger({ ...event, level: LogLevel.ERROR, params: { error } });

  expect(callsTo('monitoring')).toEqual([['load', { 'payload.error.message': 'boom', ...labels, level: 'ERROR' }]]);
  expect(crashTexts()).toEqual(['menu, load, {"error":"{\\"message\\":\\"boom\\"}"}']);
  expect(callsTo('crashReports', 'recordError')).toMatchObject([[{ stack: error.stack }]]);
});

test.each([
  ['a long string is cut', 'x'.repeat(3000), /^menu, load, .{2500}$/],
  [
    'a value that has no JSON form is reported as such',
    { size: BigInt(1), message: 'odd' },
    /Logger fail: .+, Error: odd/,
  ],
])('in a crash report %s', async (_, error, text) => {
  await logger({ ...event, level: LogLevel.ERROR, params: { error } });
  expect(crashTexts()).toEqual([expect.stringMatching(text)]);
});

test('a failing monitoring service does not reach the caller', async () => {
  jest.spyOn(monitoring, 'reportError').mockImplementationOnce(() => {
    throw new Error('down');
  });
  await expect(logger({ ...event, level: LogLevel.ERROR })).resolves.toBeUndefined();
});
