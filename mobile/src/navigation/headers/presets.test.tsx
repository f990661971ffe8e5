import { fireEvent, screen } from '@testing-library/react-native';
import { StatusBar } from 'react-native';
import { mountHeader } from '../../../testing/mountHeader';
import { renderOnScreen } from '../../../testing/renderOnScreen';
import { startApp } from '../../../testing/startApp';

const headers = () => jest.requireActual<typeof import('./index')>('./index');

const PRESETS = {
  modify: () => headers().useCorvaneModifyHeader(),
  checkout: () => headers().useCorvaneCheckoutHeader({ colors: { header: '#000000', white: '#FFFFFF' } }),
  redeem: () => headers().useCorvaneRedeemHeader(),
};

it.each([
  ['modify', true, 'Close', 'dark-content'],
  ['checkout', true, /back/i, 'light-content'],
  ['redeem', false, 'Close', 'light-content'],
] as const)(
  'the %s header is as high as the notch needs, and has a way back (logo on the first page: %s)',
  async (preset, hasLogo, name, signs) => {
    const app = await startApp();
    const { perform, navigation, top } = await mountHeader(app, { useOptions: PRESETS[preset] });
    expect(screen.queryByTestId('Brand Logo') !== null).toBe(hasLogo);
    expect(navigation.getCurrentOptions()).toMatchObject({ headerStyle: { minHeight: 80, maxHeight: 80 } });
    expect(screen.UNSAFE_getByType(StatusBar).props.barStyle).toBe(signs);

    await perform(() => navigation.navigate('SECOND'));
    await perform(() => fireEvent.press(screen.getByRole('button', { name })));
    expect(top()?.name).toBe('FIRST');
  },
);

it.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  'the white title of the redeem header has a colour behind it in %s',
  async (brand) => {
    const { navigation } = await mountHeader(await startApp({ brand }), { useOptions: PRESETS.redeem });
    const backgroundColor = expect.stringMatching(/^#(?!F{6})/i);
    expect(navigation.getCurrentOptions()).toMatchObject({ headerStyle: { backgroundColor } });
  },
);

it.each([
  [{ url: 'https://a/own.png', defaultAvatarUrl: 'https://a/default.png' }, ['avatarImage']],
  [{ url: '', defaultAvatarUrl: 'https://a/default.png', isUploading: true }, ['avatarSpinner', 'defaultAvatarImage']],
  [{}, []],
])('an avatar with %j shows %j, and isn’t a button without a handler', async (props, shown) => {
  const app = await startApp();
  const { ProfileAvatar } = headers();
  await renderOnScreen(app, <ProfileAvatar {...props} />);
  expect(screen.queryAllByTestId(/avatar/i).map((element) => element.props.testID)).toEqual(shown);
  expect(screen.queryByRole('button')).toBeNull();
});
