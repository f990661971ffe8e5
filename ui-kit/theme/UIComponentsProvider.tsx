import { createContext, type ReactNode, useContext } from 'react';
import type { ThemeObject } from './ThemeObject';

const ThemeContext = createContext<ThemeObject>({});

export function UIComponentsProvider({ config, children }: { config: ThemeObject; children?: ReactNode }) {
  return <ThemeContext value={config}>{children}</ThemeContext>;
}

/** Returns the brand's theme. */
export function useConfig(): ThemeObject {
  return useContext(ThemeContext);
}
