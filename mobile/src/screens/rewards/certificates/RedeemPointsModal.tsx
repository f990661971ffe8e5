/*
 * Shows the confirmation of a purchase made with points. Its wording and picture come from the
 * `modal` param, and the number of points from `points`, so nothing is loaded here.
 */
import { ConfirmationModal, Image } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { palette } from '../../../theme/colors/palette';
import { font } from '../../../theme/textStyle';
import { openMenu } from '../../../utils/navigation/openTab';
import { formatPoints } from '../../../utils/texts/formatPoints';
import { replacePlaceholders } from '../../../utils/texts/replacePlaceholders';

/** Opens after a member has bought a reward with points. */
export function RedeemPointsModal({ route }: ScreenProps<'REDEEM_POINTS_MODAL'>) {
  const { modal, points } = route.params;
  const { goBack } = useNavigation();

  // The points are formatted before they are put into the message. The main button leads to the
  // menu, while closing returns to the screen below. Without an image, no space is reserved for
  // one.
  return (
    <ConfirmationModal
      subtitle={modal.subtitle}
      title={modal.title}
      description={replacePlaceholders(modal.pointsMessage, { points: formatPoints(points) })}
      confirmButtonText={modal.ctaText}
      onPressConfirm={openMenu}
      onRequestClose={goBack}
      modalStyles={CLOSE_AT_RIGHT}
      styles={styles}
    >
      {modal.image ? <Image uri={modal.image} resizeMode="contain" style={styles.picture} /> : null}
    </ConfirmationModal>
  );
}

/**
 * `as const` keeps 'flex-end' as a literal type; as a plain string it would not fit a style's
 * `justifyContent`.
 */
const CLOSE_AT_RIGHT = { headerContent: { justifyContent: 'flex-end' } } as const;

/**
 * The sheet is handed to `ConfirmationModal` whole, so the names of its parts matter there;
 * `picture` is used in this component.
 */
const styles = StyleSheet.create({
  subtitle: { ...font('subheader', '700'), fontSize: 18, color: palette.secondary.brown },
  description: { ...font('paragraph'), fontSize: 16, marginBottom: 20 },
  picture: { width: '100%', height: 120 },
  buttonsContainer: { marginTop: 30 },
});
