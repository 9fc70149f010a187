import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { askBefore } from '#/core/askBefore';
import type { DeleteInformation } from '#/features/shop/types';
import { useTranslation } from '#/i18n';
import { deletionRemark } from '../useDeletion';

interface Props {
  text: string;
  question: string;
  /** Whether it may go, and why not, or what that does to others. */
  deleteInformation?: DeleteInformation;
  loading: boolean;
  onDelete: () => void;
}

/** Takes away what its form is about, once the organiser has said so twice. */
export function DeleteButton({ text, question, deleteInformation = {}, loading, onDelete }: Props) {
  const { t, language } = useTranslation();
  const { deleteAble = false } = deleteInformation;
  const remark = deletionRemark(deleteInformation, language);
  const ask = () => askBefore(t('general.text.warning'), [question, remark].filter(Boolean).join('\n\n'), onDelete);
  return (
    <View style={styles.column}>
      <CustomButton
        type="red"
        size="large"
        text={text}
        iconLeft={<MaterialCommunityIcons name="trash-can" size={22} color={color.white} />}
        disabled={!deleteAble}
        loading={loading}
        onPress={ask}
      />
      {!deleteAble && (
        <CustomText textAlign="center" color={color.slate} style={styles.reason}>
          {remark || t('general.text.cannotDelete')}
        </CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 10, paddingVertical: 20 },
  reason: { fontStyle: 'italic' },
});
