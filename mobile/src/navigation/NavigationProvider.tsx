import { createContext, type ReactNode, use, useState } from 'react';

type NavigationValue = {
  lastVisitedScreen?: string;
  setLastVisitedScreen: (name: string) => void;
};

const NavigationContext = createContext<NavigationValue>({ setLastVisitedScreen: () => {} });

/** Provides the name of the previous route to `useNavigationContext`. */
export function NavigationProvider({ children }: { children: ReactNode }) {
  const [lastVisitedScreen, setLastVisitedScreen] = useState<string>();
  return <NavigationContext value={{ lastVisitedScreen, setLastVisitedScreen }}>{children}</NavigationContext>;
}

/** Returns the name of the previous route, and the function that sets it. */
export const useNavigationContext = () => use(NavigationContext);
