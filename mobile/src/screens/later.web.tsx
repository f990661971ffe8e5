// In a browser these screens are a script of their own, which is fetched once the first screen shows.
import { Loader, loadAllPictures } from '@corvane/ui-kit';
import { type ComponentType, useEffect, useState } from 'react';
import type { LaterScreens } from './later';

let fetched: LaterScreens | undefined;

async function fetchScreens() {
  fetched ??= await import('./laterScreens');
  return fetched;
}

export function fetchLaterScreens(): void {
  // After a failure, the first screen that is opened asks again.
  void fetchScreens()
    .catch(() => undefined)
    .then(loadAllPictures);
}

function Later({ name, props }: { name: keyof LaterScreens; props: object }) {
  const [screens, setScreens] = useState(fetched);
  const [failure, setFailure] = useState<unknown>();

  useEffect(() => {
    if (!screens) fetchScreens().then(setScreens, setFailure);
  }, [screens]);

  // The error boundary around the screen offers a retry.
  if (failure) throw failure;
  if (!screens) return <Loader isActive />;

  // The routes' tables check each screen against its route's parameters.
  const Screen = screens[name] as ComponentType;
  return <Screen {...props} />;
}

export function later(name: keyof LaterScreens) {
  const LaterScreen = (props: object) => <Later name={name} props={props} />;
  return () => LaterScreen;
}
