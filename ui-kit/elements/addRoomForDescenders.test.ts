import { PixelRatio } from 'react-native';
import { addRoomForDescenders } from './addRoomForDescenders';

test.each([
  ['a heading as high as its letters', { fontSize: 28, lineHeight: 28 }, { paddingBottom: 9, marginBottom: -9 }],
  ['with a margin', { fontSize: 28, lineHeight: 28, marginVertical: 40 }, { paddingBottom: 9, marginBottom: 31 }],
  ['with some room', { fontSize: 28, lineHeight: 28, padding: 4 }, { paddingBottom: 9, marginBottom: -5 }],
  ['with enough room', { fontSize: 28, lineHeight: 28, paddingBottom: 10 }, undefined],
  ['lines with room between them', { fontSize: 16, lineHeight: 20 }, undefined],
  ["the font's own lines", { fontSize: 28 }, undefined],
])('%s: %j gets %j', (_case, style, room) => {
  expect(addRoomForDescenders([style])).toEqual(room);
});

test('the room ends at a whole pixel on phones with uneven screens, too', () => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(2.625);
  expect(addRoomForDescenders({ fontSize: 28, lineHeight: 28 })).toEqual({
    paddingBottom: 24 / 2.625,
    marginBottom: -24 / 2.625,
  });
});
