import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { OutsidePressHandler, OutsidePressProvider } from './OutsidePress';

/** Like React Native, asks each view whether it takes the press. None may, because the text must get the press. */
async function touch(text: string) {
  const event = { nativeEvent: {} };
  const views: (typeof screen.root)[] = [];
  for (let view = screen.getByText(text).parent; view; view = view.parent) {
    if (typeof view.type === 'string') views.unshift(view);
  }
  await act(async () => {
    for (const { props } of views) expect(props.onStartShouldSetResponderCapture?.(event)).toBeFalsy();
  });
}

test('a press is reported to each area that it missed, unless that is disabled or gone', async () => {
  const missed: string[] = [];
  const areas = (names: string[]) => (
    <OutsidePressProvider>
      {names.map((name) => (
        <OutsidePressHandler key={name} disabled={name === 'disabled'} onOutsidePress={() => missed.push(name)}>
          <Text>{name}</Text>
        </OutsidePressHandler>
      ))}
      <Text>elsewhere</Text>
    </OutsidePressProvider>
  );
  render(areas(['search', 'filter', 'disabled']));

  await touch('search');
  expect(missed.splice(0)).toEqual(['filter']);
  await touch('elsewhere');
  expect(missed.splice(0)).toEqual(['search', 'filter']);

  screen.rerender(areas(['search']));
  await touch('elsewhere');
  expect(missed).toEqual(['search']);
});
