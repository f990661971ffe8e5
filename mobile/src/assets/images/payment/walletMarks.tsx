/*
 * Draws plain wallet marks, a bordered card with the maker's name above "Pay".
 */
import Svg, { Rect, Text } from 'react-native-svg';

type MarkProps = { width?: number; height?: number };

function WalletMark({ maker, width = 50, height = 30 }: MarkProps & { maker: string }) {
  // The label lets a screen reader say "Apple Pay" as one name.
  return (
    <Svg width={width} height={height} viewBox="0 0 50 30" aria-label={`${maker} Pay`}>
      <Rect x={0.5} y={0.5} width={49} height={29} rx={4} fill="#FFFFFF" stroke="#3C4048" />
      <Text x={25} y={13.5} {...LETTERING}>
        {maker}
      </Text>
      <Text x={25} y={23.5} {...LETTERING}>
        Pay
      </Text>
    </Svg>
  );
}

/**
 * Declared after `WalletMark`, which works because it is read only on rendering. "middle" centres
 * both words on x 25.
 */
const LETTERING = {
  fill: '#22252B',
  fontFamily: 'sans-serif',
  fontSize: 9.5,
  fontWeight: '700',
  textAnchor: 'middle',
} as const;

export const ApplePayIcon = (size: MarkProps) => <WalletMark maker="Apple" {...size} />;
export const GooglePayIcon = (size: MarkProps) => <WalletMark maker="Google" {...size} />;
