import Svg, { G, type SvgProps } from 'react-native-svg';

interface LineDrawingProps extends SvgProps {
  ink: string;
  /** The picture's width and height, unless the caller sets them. */
  size: number;
}

/** Draw the shapes on a grid of 64 by 64. */
export function LineDrawing({ ink, size, children, ...rest }: LineDrawingProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 64 64" {...rest}>
      <G fill="none" stroke={ink} strokeWidth={2.4} strokeLinecap="round" strokeLinejoin="round">
        {children}
      </G>
    </Svg>
  );
}
