// In browsers, the screens of lazyScreens.ts are a separate script. It is downloaded after the first screen has
// appeared, so that the app starts faster.
import { Loader, loadDeferredPictures } from '@corvane/ui-kit';
import { type ComponentType, useEffect, useState } from 'react';
import type { LazyScreens } from './lazyScreen';

let fetched: LazyScreens | undefined;

async function fetchScreens() {
  fetched ??= await import('./lazyScreens');
  return fetched;
}

export function fetchLazyScreens(): void {
  // If the download fails, it is repeated when the customer opens one of these screens.
  void fetchScreens()
    .catch(() => undefined)
    .then(loadDeferredPictures);
}

function LazyScreen({ name, props }: { name: keyof LazyScreens; props: object }) {
  const [screens, setScreens] = useState(fetched);
  const [failure, setFailure] = useState<unknown>();

  useEffect(() => {
    if (!screens) fetchScreens().then(setScreens, setFailure);
  }, [screens]);

  // The error boundary around the screen offers a retry.
  if (failure) throw failure;
  if (!screens) return <Loader isActive />;

  // The cast is safe, because the tables of routes check that each screen fits its route's parameters.
  const Screen = screens[name] as ComponentType;
  return <Screen {...props} />;
}

export function lazyScreen(name: keyof LazyScreens) {
  const Screen = (props: object) => <LazyScreen name={name} props={props} />;
  return () => Screen;
}
