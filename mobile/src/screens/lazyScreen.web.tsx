// In browsers, the screens of `lazyScreens.ts` are a separate script, so that the app starts faster.
import { Loader, loadDeferredPictures } from '@corvane/ui-kit';
import { type ComponentType, useEffect, useState } from 'react';
import type { LazyScreens } from './lazyScreen';

let fetched: LazyScreens | undefined;

async function fetchScreens() {
  fetched ??= await import('./lazyScreens');
  return fetched;
}

/** Downloads the screens first, and then the pictures that the customer hasn't scrolled to yet. */
export function fetchLazyScreens(): void {
  // Ignore a failed download, because the app repeats the download when the customer opens one of these screens.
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

  // The screens' props have different types, but React Navigation passes the right props to each screen.
  const Screen = screens[name] as ComponentType;
  return <Screen {...props} />;
}

export function lazyScreen(name: keyof LazyScreens) {
  const Screen = (props: object) => <LazyScreen name={name} props={props} />;
  return () => Screen;
}
