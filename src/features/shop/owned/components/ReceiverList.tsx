import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { Separator } from '#/components/lists/Separator';
import { CardStatus } from '#/components/status/CardStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { RequestCreator } from '#/core/requests/actions';
import { ask } from '#/core/requests/ask';
import type { Page } from '#/core/usePages';
import { useSearch } from '#/core/useSearch';
import type { StudentSmallDTO } from '#/features/profile/types';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';

interface Props<Params> {
  /** The service finds only those who may have it, */
  search: RequestCreator<Params, Page<StudentSmallDTO>>;
  paramsOf: (text: string) => Params;
  /** and this says what that depends on. */
  restriction?: string | null;
  isTicket: boolean;
  isSharing: boolean;
  onShare: (student: StudentSmallDTO) => void;
}

/** Finds another student to whom something is passed on. */
export function ReceiverList<Params>({ search, paramsOf, restriction, isTicket, isSharing, onShare }: Props<Params>) {
  const { t } = useTranslation();
  const ownId = useAppSelector(({ authentication }) => authentication.instance?.studentId);
  const { text, setText, result, loading, failed } = useSearch((typed) => ask(search, paramsOf(typed)));
  const [chosenId, setChosenId] = useState<number>();

  const share = (student: StudentSmallDTO) => {
    setChosenId(student.id);
    onShare(student);
  };
  const confirm = (student: StudentSmallDTO) =>
    showAlert(
      t(isTicket ? 'ticket.shareTicket.onPressShare.title' : 'zelProduct.onShareTitle'),
      t(isTicket ? 'ticket.shareTicket.onPressShare.body' : 'zelProduct.onShareBody', { user: student.fullName }),
      [
        { text: t('general.actions.cancel'), style: 'cancel' },
        { text: t('general.actions.share'), onPress: () => share(student) },
      ],
    );

  return (
    <View style={styles.page}>
      {restriction && (
        <CustomText fontStyle="italic" color={color.grayLight}>
          {restriction}
        </CustomText>
      )}
      <CustomTextInput
        multiline={false}
        value={text}
        onChange={setText}
        placeholder={t('ticket.shareTicket.searchStudentModal.inputPlaceholder')}
      />
      {loading || failed ? (
        <CardStatus state={failed ? 'failed' : 'loading'} onRetry={() => setText(text)} />
      ) : (
        <FlatList
          data={result?.content}
          keyExtractor={({ id }) => String(id)}
          keyboardShouldPersistTaps="handled"
          ItemSeparatorComponent={Separator}
          ListEmptyComponent={
            result && <CustomText textAlign="center">{t('general.emptyListMessage.search')}</CustomText>
          }
          ListHeaderComponent={
            <CustomText bold size="large" style={styles.heading}>
              {`${t('ticket.shareTicket.searchStudentModal.title')}...`}
            </CustomText>
          }
          renderItem={({ item }) => (
            <View style={styles.row}>
              <Avatar size={40} pictureUrl={item.pictureUrl} />
              <CustomText numberOfLines={1} style={styles.name}>
                {item.fullName}
              </CustomText>
              {item.id !== ownId && (
                <BasicButton
                  buttonColor={color.azureBlue}
                  textColor={color.white}
                  icon={<MaterialIcons name="send" size={18} color={color.white} />}
                  accessibilityLabel={`${t('general.actions.share')}: ${item.fullName}`}
                  loading={isSharing && item.id === chosenId}
                  disabled={isSharing}
                  onPress={() => confirm(item)}
                />
              )}
            </View>
          )}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 10, padding: 10 },
  heading: { marginBottom: 7 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 7 },
  name: { flex: 1 },
});
