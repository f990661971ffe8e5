import Svg, { G, type SvgProps } from 'react-native-svg';

interface LineDrawingProps extends SvgProps {
  ink: string;
  /** The side of the drawing where the caller gives no width and height. */
  size: number;
}

/** The manner that the illustrations share: round, even lines on a grid of 64, filled where a shape says so. */
export function LineDrawing({ ink, size, children, ...rest }: LineDrawingProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 64 64" {...rest}>
      <G fill="none" stroke={ink} strokeWidth={2.4} strokeLinecap="round" strokeLinejoin="round">
        {children}
      </G>
    </Svg>
  );
}
