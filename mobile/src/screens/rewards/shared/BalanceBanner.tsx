/*
 * Shows the customer's points balance as a line of text, alone or inside a coloured banner. The
 * line reads the balance from the store itself, so callers pass just an optional suffix.
 */
import { Banner, Text } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { theme } from '../../../theme/navigationTheme';
import { font, size } from '../../../theme/textStyle';
import { formatPoints } from '../../../utils/texts/formatPoints';

/** Shows, for example, "You have 1,200 pts", followed by `suffix`. Empty if the balance is unknown. */
export function BalanceLine({ suffix }: { suffix?: string }) {
  const balance = useAppSelector(select.user.knownPointsBalance);
  // Compares with undefined because zero is a known balance and must still be shown.
  if (balance === undefined) return null;

  return (
    <Text style={styles.line}>
      {t('rewards.balance')}
      <Text style={[styles.line, font('link')]}> {t('rewards.points', { points: formatPoints(balance) })}</Text>
      {suffix}
    </Text>
  );
}

/**
 * Doesn't check the balance itself. If it is unknown, only the line inside is left out.
 */
export function BalanceBanner({ suffix }: { suffix?: string }) {
  return (
    <Banner backgroundColor={theme.light.colors.picksAccent}>
      <BalanceLine suffix={suffix} />
    </Banner>
  );
}

const styles = StyleSheet.create({
  line: { ...font('paragraph'), ...size(14, 18), color: palette.common.black },
});
