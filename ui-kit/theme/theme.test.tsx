import { screen } from '@testing-library/react-native';
import { memo } from 'react';
import { View } from 'react-native';
import { loadAs } from '../../testing/loadAs';
import { composeStyles } from '../styles/composeStyles';
import type { StylesOf } from '../styles/Style';
import { palette, renderThemed } from '../testing/renderThemed';
import { baseTheme } from './baseTheme';
import { transformColor } from './colors';
import { createTheme } from './createTheme';
import { fontWeightPostfix, getFontStyleForWeight } from './fonts';
import type { ThemeStyle } from './ThemeObject';
import { useColor } from './themeHooks';
import { transformStyles, transformTypographyStyles } from './transformStyles';
import { defineStyles, useThemed } from './useThemed';

const theme = createTheme({
  palette,
  typography: {
    primary: { main: { fontFamily: 'Barlow', fontWeight: '400' }, bold: { fontFamily: 'Barlow', fontWeight: '700' } },
    text: { main: { fontFamily: 'Condensed', fontWeight: '700' } },
  },
  typographyMappers: { Condensed: { ...fontWeightPostfix, '700': (family) => family } },
});

describe('tokens', () => {
  test.each([
    ['grey.6', palette.grey[6]],
    ['#2A221C', '#2A221C'],
    ['rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0.5)'],
    ['common.gray5', undefined],
    ['mode.length', undefined],
    ['none', undefined],
  ])('the colour %s is %s', (color, expected) => {
    expect(transformColor(theme, color)).toBe(expected);
  });

  test.each<[string, ThemeStyle, object]>([
    ['unknown colours and fonts set nothing', { color: 'primary.bold', borderColor: 'none', font: 'text.bold' }, {}],
    [
      'a font clears an earlier weight',
      { font: 'primary.bold', fontWeight: '400' },
      { fontFamily: 'Barlow-Bold', fontWeight: undefined },
    ],
    ["a family's own mapper names its face", { font: 'text.main' }, { fontFamily: 'Condensed', fontWeight: undefined }],
    ['a shadow wins over plain values', { shadow: 'cardShadow', elevation: 2 }, { ...baseTheme.shadows?.cardShadow }],
    [
      'an overlay joins plain values and colours',
      { overlay: 'basic', opacity: 0.8, backgroundColor: 'common.white' },
      { ...baseTheme.overlays?.basic, opacity: 0.8, backgroundColor: '#FFFFFF' },
    ],
    [
      'a text variant lies under the own values',
      { typography: 'Subheader2', color: 'grey.6' },
      { fontFamily: 'Barlow-Bold', fontSize: 18, color: palette.grey[6] },
    ],
  ])('in a style, %s', (_, style, expected) => {
    expect(transformStyles(theme, { style }).style).toStrictEqual(expected);
  });

  test('size and transform win over their plain twins, unless the size is 0', () => {
    expect(transformTypographyStyles(theme, { size: 18, fontSize: 12, transform: 'none' })).toStrictEqual({
      fontSize: 18,
      textTransform: 'none',
    });
    expect(transformTypographyStyles(theme, { size: 0 })).toStrictEqual({});
  });

  test('Android names a face for each weight; iOS also keeps weight and style, and prefers a universal face', () => {
    const universal = { ...fontWeightPostfix, universalFont: (family: string) => family };
    expect(getFontStyleForWeight('Barlow', '500', undefined, universal)).toEqual({ fontFamily: 'Barlow-Medium' });
    expect(getFontStyleForWeight('Barlow', undefined, 'italic')).toEqual({ fontFamily: 'Barlow-RegularItalic' });

    const ios: typeof import('./fonts') = loadAs('Mervos', () => require('./fonts'), { PLATFORM_OS: 'ios' });
    expect(ios.getFontStyleForWeight('Barlow', '700', 'italic')).toEqual({
      fontFamily: 'Barlow-BoldItalic',
      fontWeight: '700',
      fontStyle: 'italic',
    });
    expect(ios.getFontStyleForWeight('Barlow', '500', undefined, universal).fontFamily).toBe('Barlow');
  });
});

describe('createTheme', () => {
  test('merges entries value by value, keeps components as they are, and leaves the base theme alone', () => {
    const before = JSON.stringify(baseTheme);
    const Pointer = memo(() => null);
    const { components } = createTheme({
      components: { HeaderOne: { baseStyles: { font: 'primary.bold' } }, Tooltip: { baseProps: { Pointer } } },
    });

    expect(components?.HeaderOne).toMatchObject({
      baseStyles: { font: 'primary.bold', size: 32 },
      propsBase: { numberOfLines: 0 },
    });
    expect(Object.values(Object(components?.Tooltip).baseProps)[0]).toBe(Pointer);
    expect(components?.Paragraph).not.toBe(baseTheme.components?.Paragraph);
    expect(JSON.stringify(baseTheme)).toBe(before);
  });

  test("replaces shadows whole, and resolves them and overlays against the brand's palette", () => {
    const { shadows, overlays } = createTheme({
      palette,
      shadows: { cardShadow: { shadowColor: 'primary.main' } },
      overlays: { dim: { backgroundColor: 'common.black', shadow: 'cardShadow' } },
    });

    expect(shadows?.cardShadow).toEqual({ shadowColor: palette.primary.main });
    expect(shadows?.primaryShadow?.shadowColor).toBe(palette.secondary.dark);
    expect(overlays).toEqual({
      ...baseTheme.overlays,
      dim: { backgroundColor: '#000000', shadowColor: palette.primary.main },
    });
  });
});

test('composed styles are flat, and an absent map or style changes nothing', () => {
  expect(
    composeStyles(
      { box: { width: 1, height: 1 } },
      undefined,
      { box: undefined },
      { box: [{ width: 2 }, [{ top: 3 }]] },
    ),
  ).toEqual({
    box: { width: 2, height: 1, top: 3 },
  });
});

describe('a themed component', () => {
  const defaultStyles = defineStyles({ box: { width: 1, height: 1, top: 1, borderColor: 'grey.4' } });

  function Box(ownProps: { color?: string; styles?: StylesOf<typeof defaultStyles> }) {
    const [{ color }, styles] = useThemed('Box', ownProps, defaultStyles);
    return <View testID="box" style={[styles.box, { backgroundColor: useColor(color) }]} />;
  }

  const components = { Box: { baseProps: { color: 'primary.main' }, baseStyles: { box: { width: 2, height: 2 } } } };

  test("lays the theme over its defaults and the caller's styles over both", () => {
    renderThemed(<Box styles={{ box: { width: 3 } }} />, components);
    expect(screen.getByTestId('box')).toHaveStyle({
      width: 3,
      height: 2,
      top: 1,
      borderColor: palette.grey[4],
      backgroundColor: palette.primary.main,
    });
  });

  test("lets a property without a value hide the theme's, and then shows the fallback colour", () => {
    renderThemed(<Box color={undefined} />, components);
    expect(screen.getByTestId('box')).toHaveStyle({ backgroundColor: '#6CFF00' });
  });
});
