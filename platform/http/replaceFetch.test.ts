import { DeviceEventEmitter, NativeModules } from 'react-native';

test.each([
  ['loses the connection', 'The network connection was lost.', false],
  ['gives up waiting for an answer', 'The request timed out.', true],
])('a request fails when the phone %s', async (_, error, isTimeout) => {
  // As iOS reports a failure (`completionBlock` in RCTNetworking.mm).
  jest.spyOn(NativeModules.Networking, 'sendRequest').mockImplementation(async (_method, _url, id) => {
    await wait();
    DeviceEventEmitter.emit('didCompleteNetworkResponse', [id, error, isTimeout]);
  });
  await expect(fetch('https://example.com')).rejects.toThrow('Network request failed');
});

test('a response with an invalid header name can be read', async () => {
  jest.spyOn(NativeModules.Networking, 'sendRequest').mockImplementation(async (_method, _url, id) => {
    await wait();
    DeviceEventEmitter.emit('didReceiveNetworkResponse', [id, 200, { 'Served by': 'a cache', Age: '7' }]);
    DeviceEventEmitter.emit('didReceiveNetworkData', [id, 'fries']);
    DeviceEventEmitter.emit('didCompleteNetworkResponse', [id, null, false]);
  });
  const response = await fetch('https://example.com');
  expect([await response.text(), response.headers.get('age')]).toEqual(['fries', '7']);
});
