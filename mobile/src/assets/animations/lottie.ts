import type { AnimationObject } from 'lottie-react-native';

// These functions create animations in Lottie's JSON format. The short names of the fields, such as `ty`, come from
// this format.

type Value = number | number[];
type Keyframes = [frame: number, value: Value][];
type Property = { a: 0 | 1; k: unknown };
/** A point of a path. In a curve, it also has two Bézier handles, with positions relative to the point. */
type Vertex = [x: number, y: number, inX?: number, inY?: number, outX?: number, outY?: number];

const EASE = { o: { x: [0.4], y: [0] }, i: { x: [0.6], y: [1] } };
const LINEAR = { o: { x: [0], y: [0] }, i: { x: [1], y: [1] } };
const ROUND = 2;

/** Returns a property that keeps the same value during the whole animation. */
export const constant = (value: unknown): Property => ({ a: 0, k: value });

const animate = (keyframes: Keyframes, easing: typeof EASE): Property => ({
  a: 1,
  k: keyframes.map(([t, value]) => ({ t, s: [value].flat(), ...easing })),
});
/**
 * Returns an animated property, not an easing function. Between two keyframes, its value changes slowly at first and at
 * the end.
 */
export const easeInOut = (...keyframes: Keyframes) => animate(keyframes, EASE);
export const linear = (...keyframes: Keyframes) => animate(keyframes, LINEAR);

const rgba = (hex: string) => [...[1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255), 1];

/** Returns a circle as an entry for a layer's `shapes`. The circle's center is the layer's position. */
export const circle = (diameter: number) => ({
  ty: 'el',
  d: 1,
  p: constant([0, 0]),
  s: constant([diameter, diameter]),
});

/**
 * Returns a line through the given points as an entry for a layer's `shapes`. The line is curved where points have
 * Bézier handles.
 */
export const path = (vertices: Vertex[], { closed = true } = {}) => ({
  ty: 'sh',
  ks: constant({
    c: closed,
    v: vertices.map(([x, y]) => [x, y]),
    i: vertices.map(([, , x = 0, y = 0]) => [x, y]),
    o: vertices.map(([, , , , x = 0, y = 0]) => [x, y]),
  }),
});

/** Returns an entry for a layer's `shapes` that fills all earlier shapes with a color. */
export const fill = (color: string) => ({ ty: 'fl', c: constant(rgba(color)), o: constant(100), r: 1 });

/** Returns an entry for a layer's `shapes` that draws the outlines of all earlier shapes. */
export const stroke = (color: string, width: number) => ({
  ty: 'st',
  c: constant(rgba(color)),
  o: constant(100),
  w: constant(width),
  lc: ROUND,
  lj: ROUND,
});

/**
 * Returns an entry for a layer's `shapes` that shortens the outlines of all earlier shapes. Only the part from `start`
 * to `end` (in percent) stays visible.
 */
export const trimPath = (start: Property, end: Property) => ({ ty: 'tm', s: start, e: end, o: constant(0), m: 1 });

/** Some shapes that move, turn and fade together. */
export interface Layer {
  shapes: object[];
  position: Property;
  /** The scale of x and y in percent. */
  scale?: Property;
  rotation?: Property;
  opacity?: Property;
}

interface Header {
  name: string;
  frameRate: number;
  frames: number;
  size: number;
}

/** Creates a square animation. The first layer is on top. */
export function createAnimation({ name, frameRate, frames, size }: Header, layers: Layer[]): AnimationObject {
  const span = { ip: 0, op: frames };
  return {
    v: '5.5.2',
    fr: frameRate,
    ...span,
    h: size,
    w: size,
    nm: name,
    ddd: 0,
    assets: [],
    layers: layers.map(
      ({ shapes, position, scale = constant([100, 100]), rotation = constant(0), opacity = constant(100) }, index) => ({
        ty: 4,
        ind: index + 1,
        st: 0,
        ...span,
        ks: { a: constant([0, 0]), p: position, s: scale, r: rotation, o: opacity },
        shapes,
      }),
    ),
  };
}
