import { createContext, type ReactNode, use, useState } from 'react';

type NavigationValue = {
  /** The name of the previous route. */
  lastVisitedScreen?: string;
  setLastVisitedScreen: (name: string) => void;
};

const NavigationContext = createContext<NavigationValue>({ setLastVisitedScreen: () => {} });

/** Remembers the name of the route that was open before the current one. */
export function NavigationProvider({ children }: { children: ReactNode }) {
  const [lastVisitedScreen, setLastVisitedScreen] = useState<string>();
  return <NavigationContext value={{ lastVisitedScreen, setLastVisitedScreen }}>{children}</NavigationContext>;
}

export const useNavigationContext = () => use(NavigationContext);
