import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

interface Props {
  text: string;
  /** It says why the club did not want the student. */
  isRefusal?: boolean;
  backgroundColor?: string;
}

/** What a club has written to an applicant. */
export function ClubMessage({ text, isRefusal = false, backgroundColor = color.white }: Props) {
  const { t } = useTranslation();
  return (
    <View style={[styles.box, { backgroundColor }]}>
      <MaterialCommunityIcons
        name={isRefusal ? 'close-octagon' : 'alert-circle'}
        size={30}
        color={isRefusal ? color.red : color.orange}
      />
      <CustomText bold size="medium">
        {`${t('becomeMember.feedbackTitle')}:`}
      </CustomText>
      <CustomText textAlign="center">{text}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', gap: 8, padding: 10, borderRadius: 12 } });
