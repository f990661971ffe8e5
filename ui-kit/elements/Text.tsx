import { isBrowser } from '@corvane/platform';
import { Children, createContext, type ReactNode, type Ref, useContext } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import { Announcement } from '../accessibility/Announcement';
import { useIntendedPress } from '../hooks/useIntendedPress';
import { useWhileFocused } from '../hooks/useWhileFocused';
import type { ColorToken, ComponentThemeEntry } from '../theme/ThemeObject';
import { useColor, useComponent } from '../theme/themeHooks';
import { addRoomForDescenders } from './addRoomForDescenders';
import { getIphoneCapitalizer } from './getIphoneCapitalizer';

export interface TextProps extends NativeTextProps {
  /** Ignored inside another `Text`. */
  defaultTextColor?: ColorToken;
  ref?: Ref<NativeText>;
}

const IsInsideText = createContext(false);

/** The default `maxFontSizeMultiplier` of the texts inside. 1.3 means 30% larger at most. */
export const LargestTextScale = createContext<number | undefined>(undefined);

/** For an amount of money and its label, which must both fit into a row. */
export const LARGEST_SCALE_OF_AMOUNTS = 2;

/** For texts in small elements, such as badges. Better: let the element grow, with `minHeight`. */
export const LARGEST_SCALE_IN_SMALL_SPACES = 1.3;

/** For names of dishes, whose long words could break in the middle. */
export const LARGEST_SCALE_OF_NAMES = 1.5;

/** In larger letters, the buttons of most sheets and dialogs would lie below the window. */
export const LARGEST_SCALE_IN_SHEETS = 1.5;

const UNSEEN = { position: 'absolute', width: 1, height: 1, overflow: 'hidden', clipPath: 'inset(50%)' } as const;

/** Level 1 is for the page's title. */
const SECTION_HEADING = { 'aria-level': 2 };

/** Makes texts that a browser can translate without breaking React. `write` changes each string. */
function makeTranslatable(children: ReactNode, write = (text: string) => text): ReactNode {
  const parts = Children.toArray(children);
  if (parts.every((part) => typeof part !== 'object')) return write(parts.join(''));
  return parts.map((part, position) => {
    if (typeof part === 'object') return part;
    // Each string needs its own element, because a browser's translation replaces text nodes, and React could crash.
    return isBrowser ? <NativeText key={position}>{part}</NativeText> : write(String(part));
  });
}

/** Ignores accidental presses, such as a quick second tap after the page has changed. */
function Link({ onPress, ...rest }: TextProps) {
  return <NativeText {...rest} onPress={useIntendedPress(useWhileFocused(onPress))} />;
}

/** With `role="alert"`, screen readers announce the text. On phones, only if it is a plain string. */
export function Text(ownProps: TextProps) {
  const { baseProps } = useComponent<ComponentThemeEntry<TextProps>>('Text');
  const { defaultTextColor, style, children, role, ...others } = { ...baseProps, ...ownProps };
  const color = useColor(defaultTextColor, true);
  // A nested text inherits the color of the text around it.
  const isNested = useContext(IsInsideText);
  const largestScale = useContext(LargestTextScale);
  const capitals = getIphoneCapitalizer(style);
  const texts = makeTranslatable(children, capitals?.write);
  const content = typeof texts === 'string' ? texts : <IsInsideText value={true}>{texts}</IsInsideText>;

  const alert = role === 'alert' && typeof texts === 'string' ? texts : undefined;
  // `Announcement` announces the alert. With the role, some browsers would do so twice.
  const rest: TextProps = isBrowser && alert ? others : { ...others, role };

  const isHeading = rest.role === 'heading' || rest.accessibilityRole === 'header';

  // Browsers ignore the label of an element without a role, so render it as an invisible text.
  const { accessibilityLabel, 'aria-label': label = accessibilityLabel, ...unlabelled } = rest;
  const replacesLabel = isBrowser && label !== undefined && !rest.role && !rest.accessibilityRole;

  const Shown = rest.onPress ? Link : NativeText;
  const shown = (
    <Shown
      {...(isHeading && SECTION_HEADING)}
      maxFontSizeMultiplier={largestScale}
      {...(replacesLabel ? unlabelled : rest)}
      style={
        isNested ? [style, capitals?.style] : [color && { color }, style, capitals?.style, addRoomForDescenders(style)]
      }
    >
      {replacesLabel ? (
        <>
          <NativeText style={UNSEEN}>{label}</NativeText>
          <NativeText aria-hidden>{content}</NativeText>
        </>
      ) : (
        content
      )}
    </Shown>
  );
  if (!alert) return shown;
  return (
    <>
      {shown}
      <Announcement text={alert} />
    </>
  );
}
