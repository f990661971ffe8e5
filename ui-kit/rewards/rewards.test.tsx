import { act, screen, userEvent } from '@testing-library/react-native';
import { glyph, hidden, palette, renderThemed } from '../testing/renderThemed';
import { ActivationCodeCard } from './ActivationCodeCard';
import { ProgressBar } from './ProgressBar';
import { getProgressLayout } from './progressLayout';
import { RewardTile } from './RewardTile';
import { TeamItem } from './TeamItem';

describe('the progress bar', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  test.each([
    [{ step: 39, steps: 100 }, 120, { target: 0.39, place: 'onTrack' }],
    [{ step: 40, steps: 100 }, 120, { target: 0.4, place: 'inside' }],
    [{ step: 15, steps: 10 }, 120, { target: 1, place: 'inside' }],
    [{ step: 5, steps: 0 }, 120, { target: 0, place: 'onTrack' }],
    [{ steps: 10 }, 120, { target: 0, place: 'onTrack' }],
    [{ step: 0, steps: 10, isBonusUnlocked: true }, 120, { target: 1, place: 'inside' }],
    [{ step: 5, steps: 10 }, 0, { target: 0.5 }],
  ])('at %j, with a message %i wide on a track of 300', (progress, textWidth, layout) => {
    expect(getProgressLayout(progress, 300, textWidth)).toEqual(layout);
  });

  test('turns its flame white once the bonus is unlocked, and black again without it', async () => {
    const flame = () => screen.getByText(glyph('new_fire'), hidden);
    await renderThemed(<ProgressBar isBonusUnlocked inactiveColor="#EEEEEE" />);
    expect(flame()).toHaveStyle({ color: '#EEEEEE' });
    await wait(1100);
    expect(flame()).toHaveStyle({ color: palette.common.white });
    await screen.rerender(<ProgressBar inactiveColor="#EEEEEE" />);
    await wait(1100);
    expect(flame()).toHaveStyle({ color: palette.common.black });
  });
});

test('a reward is locked until it is available', async () => {
  await renderThemed(<RewardTile title="Fries" lockIconColor="grey.6" />);
  expect(screen.getByLabelText('Locked')).toHaveStyle({ color: palette.grey[6] });
  await screen.rerender(<RewardTile title="Fries" isRewardAvailable />);
  expect(screen.queryByLabelText('Locked')).toBeNull();
});

test('removing a team does not open it', async () => {
  const [onPress, onPressRemove] = [jest.fn(), jest.fn()];
  await renderThemed(<TeamItem displayName="Peaks" onPress={onPress} onPressRemove={onPressRemove} />);
  await userEvent.press(screen.getByTestId('Peaks - remove item'));
  expect(onPressRemove.mock.calls).toEqual([[]]);
  expect(onPress).not.toHaveBeenCalled();

  await userEvent.press(screen.getByText('Peaks'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a team that leads nowhere is no button', async () => {
  await renderThemed(<TeamItem displayName="Peaks" footerButtonLabel="Remove" onPressRemove={jest.fn()} />);
  expect(screen.getByRole('button')).toHaveTextContent('Remove');
});

test.each([
  [{ activeCode: '48 21' }, 'Code48 2114:52'],
  [{ instoreRedemption: true }, 'Code14:52'],
  [{ activeCode: '48 21', isLoading: true }, 'Wait'],
  [{}, 'Wait'],
])('the deal code card with %j shows %s', async (props, text) => {
  await renderThemed(<ActivationCodeCard timerBannerTitle="Code" timeLeft="14:52" loaderTitle="Wait" {...props} />);
  expect(screen.root).toHaveTextContent(text);
});
