/*
 * Draws the pictures for the check-in at a restaurant. Each one is a set of shapes inside
 * `LineDrawing`, which supplies the grid and the ink, and begins with the same pale disc. The
 * order of the shapes matters, as later ones cover earlier ones. Callers can replace the size or
 * the ink, because their props come last.
 */
import { Circle, Path, Rect, type SvgProps } from 'react-native-svg';
import { nobixBrandColors } from '../../../theme/colors/nobix';
import { LineDrawing } from './LineDrawing';

const { midnight, cherry, frost, frostbite, lemonade, white } = nobixBrandColors;

export function ConnectionIssues(props: SvgProps) {
  // The three arcs and the dot share a middle near (32, 49), which makes them look like a Wi-Fi
  // sign. The badge with the cross comes last, to lie on top.
  return (
    <LineDrawing ink={midnight} size={96} {...props}>
      <Circle cx={32} cy={32} r={31} fill={frostbite} stroke="none" />
      <Path d="M11 27a30 30 0 0 1 42 0M18 35a20 20 0 0 1 28 0M25 42a10 10 0 0 1 14 0" />
      <Circle cx={32} cy={49} r={2} fill={midnight} />
      <Circle cx={48} cy={46} r={9} fill={cherry} stroke="none" />
      <Path d="M45 43l6 6m0-6-6 6" stroke={white} />
    </LineDrawing>
  );
}

export function InsidePickup(props: SvgProps) {
  // The awning's edge is four half circles of 10.5, from x 53 back to 11. They hang down to 25 +
  // 5.25 = 30.25 and so hide the upper ends of the walls at 28.
  return (
    <LineDrawing ink={midnight} size={96} {...props}>
      <Circle cx={32} cy={32} r={31} fill={frostbite} stroke="none" />
      <Path d="M15 28v23h34V28" fill={white} />
      <Path
        d="M16 14h32l5 11a5.25 5.25 0 0 1-10.5 0 5.25 5.25 0 0 1-10.5 0 5.25 5.25 0 0 1-10.5 0A5.25 5.25 0 0 1 11 25z"
        fill={cherry}
      />
      <Path d="M21 51V36h9v15z" fill={lemonade} />
      <Rect x={35} y={36} width={9} height={8} rx={1} fill={frost} />
    </LineDrawing>
  );
}

/** For the check-in's notices about the phone's position. */
export function LocationPin(props: SvgProps) {
  // The white hole has the same middle as the pin's round head, (32, 27), so move both together.
  return (
    <LineDrawing ink={midnight} size={96} {...props}>
      <Circle cx={32} cy={32} r={31} fill={frostbite} stroke="none" />
      <Path d="M32 54C22 43 17 35 17 27a15 15 0 0 1 30 0c0 8-5 16-15 27z" fill={cherry} />
      <Circle cx={32} cy={27} r={6} fill={white} />
    </LineDrawing>
  );
}

/** Despite its name, for a successful check-in. The order may not be ready yet. */
export function OrderReady(props: SvgProps) {
  // The handle is drawn after the bag, so its ends stay visible on the front, down to y 28.
  return (
    <LineDrawing ink={midnight} size={96} {...props}>
      <Circle cx={32} cy={32} r={31} fill={frostbite} stroke="none" />
      <Path d="M16 22h28l2 31H14z" fill={lemonade} />
      <Path d="M23 28V18a7 7 0 0 1 14 0v10" />
      <Circle cx={46} cy={45} r={10} fill={cherry} stroke="none" />
      <Path d="m41.5 45 3 3 6-6" stroke={white} />
    </LineDrawing>
  );
}

export function PickUpInstructionsChanged(props: SvgProps) {
  // The exclamation mark's dot is a line of only 0.1. The round line ends that `LineDrawing` sets
  // make it visible.
  return (
    <LineDrawing ink={midnight} size={96} {...props}>
      <Circle cx={32} cy={32} r={31} fill={frostbite} stroke="none" />
      <Rect x={17} y={13} width={30} height={40} rx={4} fill={white} />
      <Rect x={25} y={9} width={14} height={8} rx={3} fill={frost} />
      <Path d="M24 27h16M24 34h16M24 41h8" />
      <Circle cx={47} cy={46} r={9} fill={cherry} stroke="none" />
      <Path d="M47 41.5v5m0 4v.1" stroke={white} />
    </LineDrawing>
  );
}

/** Explains where to find the number of the parking space. */
export function StallNumber(props: SvgProps) {
  // The sign shows the number 12 as an example. It ends at 10 + 28 = 38, where its post begins.
  return (
    <LineDrawing ink={midnight} size={96} {...props}>
      <Circle cx={32} cy={32} r={31} fill={frostbite} stroke="none" />
      <Path d="M32 38v18M24 56h16" />
      <Rect x={16} y={10} width={32} height={28} rx={5} fill={frost} />
      <Path d="m22 20 4-3v14M33 21c0-5 9-5 9 0 0 4-9 6-9 10h9" />
    </LineDrawing>
  );
}

export function StallUnavailable(props: SvgProps) {
  // The same sign and post as in `StallNumber`, with a bar in place of the number. Change the
  // outline in both.
  return (
    <LineDrawing ink={midnight} size={96} {...props}>
      <Circle cx={32} cy={32} r={31} fill={frostbite} stroke="none" />
      <Path d="M32 38v18M24 56h16" />
      <Rect x={16} y={10} width={32} height={28} rx={5} fill={white} />
      <Circle cx={32} cy={24} r={9} fill={cherry} stroke="none" />
      <Path d="M27.5 24h9" stroke={white} />
    </LineDrawing>
  );
}
