import { HeaderButton, type HeaderButtonProps } from './HeaderButton';
import { HeaderPosition } from './HeaderPosition';

export function HeaderButtonRight(props: Omit<HeaderButtonProps, 'position'>) {
  return <HeaderButton {...props} position={HeaderPosition.RIGHT} />;
}
