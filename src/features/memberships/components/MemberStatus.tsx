import { StyleSheet } from 'react-native';
import type { ButtonSize } from '#/components/buttons/buttonTypes';
import { StatusText } from '#/components/status/StatusText';
import { useTranslation } from '#/i18n';
import { type MemberStanding, statusRules } from '../memberStatus';

interface Props {
  status: MemberStanding;
  size?: ButtonSize;
}

/** Says how a student stands to a club or to one of its offers. */
export function MemberStatus({ status, size }: Props) {
  const { t } = useTranslation();
  return (
    <StatusText
      size={size}
      type={statusRules(status).badge}
      text={t.dynamic(`membershipOffers.${status}`)}
      containerStyle={styles.centred}
    />
  );
}

const styles = StyleSheet.create({ centred: { alignSelf: 'center' } });
