import { HeaderButton, type HeaderButtonProps } from './HeaderButton';
import { HeaderPosition } from './HeaderPosition';

/** An icon button on the right side of a header. */
export function HeaderButtonRight(props: Omit<HeaderButtonProps, 'position'>) {
  return <HeaderButton {...props} position={HeaderPosition.RIGHT} />;
}
