import type { AnimationObject } from 'lottie-react-native';

// Lottie's JSON format defines the short names of the fields, such as `ty`.

type Value = number | number[];
type Keyframes = [frame: number, value: Value][];
type Property = { a: 0 | 1; k: unknown };
/** In a curve, also two Bézier handles, with positions relative to the point. */
type Vertex = [x: number, y: number, inX?: number, inY?: number, outX?: number, outY?: number];

const EASE = { o: { x: [0.4], y: [0] }, i: { x: [0.6], y: [1] } };
const LINEAR = { o: { x: [0], y: [0] }, i: { x: [1], y: [1] } };
const ROUND = 2;

/** A property that doesn't change during the animation. */
export const constant = (value: unknown): Property => ({ a: 0, k: value });

const animate = (keyframes: Keyframes, easing: typeof EASE): Property => ({
  a: 1,
  k: keyframes.map(([t, value]) => ({ t, s: [value].flat(), ...easing })),
});
/** An animated property, not an easing function. It changes slowly after and before each keyframe. */
export const easeInOut = (...keyframes: Keyframes) => animate(keyframes, EASE);
export const linear = (...keyframes: Keyframes) => animate(keyframes, LINEAR);

const rgba = (hex: string) => [...[1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255), 1];

/** For a layer's `shapes`. The center is the layer's position. */
export const circle = (diameter: number) => ({
  ty: 'el',
  d: 1,
  p: constant([0, 0]),
  s: constant([diameter, diameter]),
});

/** For a layer's `shapes`. */
export const path = (vertices: Vertex[], { closed = true } = {}) => ({
  ty: 'sh',
  ks: constant({
    c: closed,
    v: vertices.map(([x, y]) => [x, y]),
    i: vertices.map(([, , x = 0, y = 0]) => [x, y]),
    o: vertices.map(([, , , , x = 0, y = 0]) => [x, y]),
  }),
});

/** For a layer's `shapes`. Fills all earlier shapes. */
export const fill = (color: string) => ({ ty: 'fl', c: constant(rgba(color)), o: constant(100), r: 1 });

/** For a layer's `shapes`. Draws the outlines of all earlier shapes. */
export const stroke = (color: string, width: number) => ({
  ty: 'st',
  c: constant(rgba(color)),
  o: constant(100),
  w: constant(width),
  lc: ROUND,
  lj: ROUND,
});

/** For a layer's `shapes`. Of all earlier outlines, only the part from `start` to `end` (in percent) stays visible. */
export const trimPath = (start: Property, end: Property) => ({ ty: 'tm', s: start, e: end, o: constant(0), m: 1 });

/** Shapes that move, turn and fade together. */
export interface Layer {
  shapes: object[];
  position: Property;
  /** Of x and y, in percent. */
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

/** The first layer is on top. */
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
