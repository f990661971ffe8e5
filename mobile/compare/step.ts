import { act } from '@testing-library/react-native';
import type { Protocol } from './protocol';
import type { Visitor } from './visitor';

export type Step = { words: string; run: (app: Visitor, protocol: Protocol) => unknown };

/** Something that changes the app's state without a press. */
export const step = (words: string, run: (app: Visitor) => unknown): Step => ({
  words,
  run: (app) => act(async () => void (await run(app))),
});
