import { cloneElement, type ReactElement, type ReactNode } from 'react';
import type { TextKey } from './TextKey';
import { type TextOptions, t } from './t';

type TagElements = Record<string, ReactElement>;

type Props = {
  textKey: TextKey;
  values?: TextOptions;
  /** By the tag's name: `{ b: <Text style={styles.bold} /> }`. */
  components: TagElements;
};

const TAGGED_STRETCH_OR_CLOSING_TAG = /<(\w+)>([\s\S]*?)<\/\1>|<\/\w*>/g;

/** Renders texts such as "Earn <b>50 points</b>". Put it inside a `Text`, because it also renders plain strings. */
export function RichText({ textKey, values, components }: Props) {
  return <>{toStretches(t(textKey, values), components)}</>;
}

function toStretches(text: string, components: TagElements): ReactNode[] {
  const stretches: ReactNode[] = [];
  let position = 0;
  for (const match of text.matchAll(TAGGED_STRETCH_OR_CLOSING_TAG)) {
    const [whole, tag, inner = ''] = match;
    stretches.push(text.slice(position, match.index));
    position = match.index + whole.length;
    if (tag === undefined) continue;

    const children = toStretches(inner, components);
    const element = Object.hasOwn(components, tag) ? components[tag] : undefined;
    stretches.push(element ? cloneElement(element, { key: position }, ...children) : children);
  }
  return [...stretches, text.slice(position)].filter((stretch) => stretch !== '');
}
