import { screen } from '@testing-library/react-native';
import { pressBackButton } from '../testing/gestures';
import { hidden, renderThemed } from '../testing/renderThemed';
import { Loader } from './Loader';
import { LoadingOverlay } from './LoadingOverlay';

const animation = (nm: string) => ({ nm, v: '5', fr: 30, ip: 0, op: 30, w: 10, h: 10, assets: [], layers: [] });
const played = () =>
  screen.root.findAll(({ type }) => String(type) === 'LottieView').map(({ props }) => props.source.nm);

test("the loading overlay shows its texts and the theme's animation while active, and nothing afterwards", () => {
  renderThemed(<LoadingOverlay isActive title="Placing your order" subtitle="Hang tight" />, {
    LoadingOverlay: { baseProps: { lottieViewSource: animation('brand') } },
  });
  expect(screen.getByTestId('LoadingOverlay - isActive:true')).toHaveTextContent('Placing your orderHang tight');
  expect(screen.getByTestId('NobixSpinner', hidden)).toBeTruthy();
  expect(pressBackButton()).toBe(false);

  screen.rerender(<LoadingOverlay isActive={false} title="Placing your order" />);
  expect(screen.toJSON()).toBeNull();
});

test("a loader plays the animation of its variant's theme entry", () => {
  renderThemed(<Loader isActive />, {
    Loader: { baseProps: { spinnerAnimation: animation('large') } },
    SpinnerLoader: { baseProps: { spinnerAnimation: animation('small') } },
  });
  expect(screen.getByRole('progressbar', { name: 'Loading' })).toBeBusy();
  expect(played()).toEqual(['large']);

  screen.rerender(<Loader isActive variant="SpinnerLoader" />);
  expect(played()).toEqual(['small']);

  screen.rerender(<Loader />);
  expect(screen.toJSON()).toBeNull();
});
