import { createContext, type ReactNode, useContext } from 'react';
import type { ThemeObject } from './ThemeObject';

const ThemeContext = createContext<ThemeObject>({});

/** Passes the theme to the components of `ui-kit` that are rendered inside this provider. */
export function UIComponentsProvider({ config, children }: { config: ThemeObject; children?: ReactNode }) {
  return <ThemeContext value={config}>{children}</ThemeContext>;
}

/**
 * Returns the brand's theme, which `UIComponentsProvider` gets as `config`. The theme contains colors, fonts, and the
 * components' styles and default props.
 */
export function useConfig(): ThemeObject {
  return useContext(ThemeContext);
}
