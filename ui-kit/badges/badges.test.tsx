import { screen } from '@testing-library/react-native';
import { palette, renderThemed } from '../testing/renderThemed';
import { ActiveBadge } from './ActiveBadge';
import { Badge } from './Badge';

test.each([
  [{ badgeFontSize: 0 }, palette.common.black, 12],
  [{ badgeFontSize: Number.NaN, badgeBackgroundColor: '' }, palette.common.black, 12],
  [{ badgeFontSize: 16, badgeBackgroundColor: '#123456' }, '#123456', 16],
])('a badge with %j colours its label and its tail alike', async (props, backgroundColor, fontSize) => {
  const black = { backgroundColor: 'common.black' };
  await renderThemed(<Badge badgeText="New" {...props} />, {
    Badge: { baseStyles: { badgeText: black, badgeTriangle: black } },
  });
  expect(screen.getByText('New')).toHaveStyle({ backgroundColor, fontSize });
  const tail = screen.root.findAll((node) => typeof node.type === 'string').at(-1);
  expect(tail).toHaveStyle({ backgroundColor });
});

test('a count badge shows a zero, a bare dot, or nothing', async () => {
  await renderThemed(<ActiveBadge badgeTitle="0" />);
  expect(screen.root).toHaveTextContent('0');
  await screen.rerender(<ActiveBadge badgeTitle="3" showIndicator />);
  expect(screen.root).toBeEmptyElement();
  expect(screen.root).toHaveStyle({ backgroundColor: palette.primary.main });
  await screen.rerender(<ActiveBadge badgeTitle="" />);
  expect(screen.toJSON()).toBeNull();
});
