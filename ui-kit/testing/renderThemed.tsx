import { render } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { initWithFontConfig } from '../icon/iconFont';
import { createTheme } from '../theme/createTheme';
import type { ThemeComponents } from '../theme/ThemeObject';
import { UIComponentsProvider } from '../theme/UIComponentsProvider';

export const palette = {
  primary: { main: '#C00000', light: '#E04040', dark: '#800000' },
  secondary: { main: '#0050A0', light: '#4080C0', dark: '#002850' },
  error: { main: '#FF0000' },
  common: { black: '#000000', white: '#FFFFFF', accent: '#00A050' },
  grey: {
    1: '#F1F1F1',
    2: '#E2E2E2',
    3: '#D3D3D3',
    4: '#C4C4C4',
    5: '#959595',
    6: '#666666',
    7: '#474747',
    8: '#383838',
  },
};

const role = (fontFamily: string) =>
  ({
    main: { fontFamily, fontWeight: '400' },
    bold: { fontFamily, fontWeight: '700' },
    italic: { fontFamily, fontStyle: 'italic' },
  }) as const;

const ICON_NAMES =
  'home check close add subtract right-arrow arrow-left arrow-back kebab expand_more expand_less edit trash trash_nobix ' +
  'phone route clock info informational fire lock gift-card credit-card cross-out favorite favorite-active search sodium_warning new_fire';
const glyphs = ICON_NAMES.split(' ').map((css, index) => ({ css, code: 0xe800 + index }));
initWithFontConfig({ name: 'icons', glyphs });

/** An icon's character, for `screen.getByText(glyph('check'), hidden)`. */
export function glyph(name: string): string {
  const known = glyphs.find(({ css }) => css === name);
  if (!known) throw new Error(`The test font has no icon "${name}"`);
  return String.fromCodePoint(known.code);
}

/** Also finds elements that are hidden from screen readers, such as icons. */
export const hidden = { includeHiddenElements: true };

/** Renders an element with a small theme, to which `components` and `hooks` are added. */
export function renderThemed(element: ReactElement, components: ThemeComponents = {}, hooks?: Record<string, object>) {
  const typography = { primary: role('Primary'), secondary: role('Secondary') };
  const theme = createTheme({ palette, typography, components, hooks, defaultOpacity: 0.8 });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <UIComponentsProvider config={theme}>{children}</UIComponentsProvider>
  );
  return render(element, { wrapper });
}
