import { act, fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

export type Control = {
  name: string;
  role: string;
  isEnabled: boolean;
  isChosen: boolean;
  element: ReactTestInstance;
};

/** To find a control, use `control.name`, because `text` can be empty. */
export type ScreenPart = { text: string; control?: Control };

const isHidden = ({ style, ...props }: Record<string, unknown>) =>
  props['aria-hidden'] === true ||
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  // Ignore toasts, because their timing varies, and `npm run compare` would report false differences.
  props.testID === 'toastAnimatedContainer' ||
  StyleSheet.flatten(style as ViewStyle)?.display === 'none';

const textOf = (node: ReactTestInstance | string): string =>
  typeof node === 'string' ? node : node.children.map(textOf).join('');

const isPressable = ({ type, props }: ReactTestInstance) =>
  typeof type === 'string' && typeof props.onClick === 'function';

function controlOf(element: ReactTestInstance): Control {
  const { accessibilityLabel, accessibilityRole, accessibilityState } = element.props;
  const { 'aria-label': label = accessibilityLabel, role = accessibilityRole } = element.props;
  const texts = element.findAll(({ type }) => String(type) === 'Text').map(textOf);
  return {
    name: label ?? texts.join(' '),
    role,
    isEnabled: !accessibilityState?.disabled,
    isChosen: accessibilityState?.checked === true,
    element,
  };
}

function partsIn(node: ReactTestInstance | string): ScreenPart[] {
  if (typeof node === 'string') return [];
  if (typeof node.type === 'string' && isHidden(node.props)) return [];
  if (isPressable(node)) {
    const control = controlOf(node);
    if (node.props.accessible) return [{ text: control.name, control }];
    // Also return the inner controls, such as a button inside a tile that can itself be pressed.
    return [{ text: '', control }, ...node.children.flatMap(partsIn)];
  }
  if (String(node.type) === 'Text') return [{ text: textOf(node) }];
  return node.children.flatMap(partsIn);
}

/** Returns the visible texts and controls of the screen in front, from top to bottom. */
export const readScreen = (): ScreenPart[] =>
  partsIn(screen.root).filter(({ text, control }) => control ?? text.trim());

type RenderedNode = ReturnType<typeof screen.toJSON> | string;
type RenderedText = string | { children: RenderedText[] | null };

const joinText = (node: RenderedText): string =>
  typeof node === 'string' ? node : (node.children ?? []).map(joinText).join('');

function textsOf(node: RenderedNode): string[] {
  if (Array.isArray(node)) return node.flatMap(textsOf);
  if (!node || typeof node === 'string' || isHidden(node.props)) return [];
  return node.type === 'Text' ? [joinText(node)] : (node.children ?? []).flatMap(textsOf);
}

/** Much faster than `readScreen`. */
export const readTexts = () => textsOf(screen.toJSON()).filter((text) => text.trim());

const SCREEN = { height: 5000, width: 400 };
const SCROLLED = {
  persist: () => undefined,
  nativeEvent: {
    layout: { x: 0, y: 0, ...SCREEN },
    contentOffset: { x: 0, y: 1 },
    contentSize: SCREEN,
    layoutMeasurement: SCREEN,
  },
};

/** Tells long lists that the screen is very high, so that they render all their rows. */
export async function renderWholeLists() {
  const lists = screen.root.findAll(({ type, props }) => typeof type === 'string' && Boolean(props.getItem));
  await act(async () => {
    for (const list of lists) {
      fireEvent(list, 'layout', SCROLLED);
      fireEvent(list, 'contentSizeChange', SCREEN.width, SCREEN.height);
      fireEvent.scroll(list, SCROLLED);
    }
  });
}
