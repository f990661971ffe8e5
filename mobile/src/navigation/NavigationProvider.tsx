import { createContext, type ReactNode, use, useState } from 'react';

type NavigationValue = {
  lastVisitedScreen?: string;
  setLastVisitedScreen: (name: string) => void;
};

const NavigationContext = createContext<NavigationValue>({ setLastVisitedScreen: () => {} });

export function NavigationProvider({ children }: { children: ReactNode }) {
  const [lastVisitedScreen, setLastVisitedScreen] = useState<string>();
  return <NavigationContext value={{ lastVisitedScreen, setLastVisitedScreen }}>{children}</NavigationContext>;
}

/** `lastVisitedScreen` is the name of the previous route. */
export const useNavigationContext = () => use(NavigationContext);
