import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { Separator } from '#/components/lists/Separator';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { LoadFailed } from '#/components/status/LoadFailed';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { apiClient } from '#/core/apiClient';
import type { Page } from '#/core/hooks';
import { url } from '#/core/url';
import type { StudentSmallDTO } from '#/features/profile/types';
import { useTranslation } from '#/i18n';
import { confirmRemoveAdmin } from '../confirmRemoveAdmin';

interface Props {
  /** Who has been chosen already. */
  admins?: StudentSmallDTO[];
  onAddAdmin: (student: StudentSmallDTO) => void;
  /** Without it nobody can be removed here. */
  onDeleteAdmin?: (student: StudentSmallDTO) => void;
  /** They are to run a club; otherwise they promote an event. */
  isClub?: boolean;
  /** Lists who has been chosen until something is searched for. */
  showCurrentAdmins?: boolean;
}

type Answer = { state: 'none' | 'loading' | 'failed' } | { state: 'done'; students: StudentSmallDTO[] };

/** A search for students who are to run a club or promote an event. */
export function SelectUserView({
  admins = [],
  onAddAdmin,
  onDeleteAdmin,
  isClub = false,
  showCurrentAdmins = true,
}: Props) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  const [answer, setAnswer] = useState<Answer>({ state: 'none' });
  const newest = useRef('');

  const search = async (wanted: string) => {
    setText(wanted);
    newest.current = wanted;
    if (!wanted.trim()) {
      setAnswer({ state: 'none' });
      return;
    }
    setAnswer({ state: 'loading' });
    const found = await apiClient
      .get<Page<StudentSmallDTO>>(url`/api/student/search2?q=${wanted}&page=0&size=40`)
      .catch(() => null);
    // A slower answer to an older text must not replace this one.
    if (newest.current !== wanted) return;
    setAnswer(found ? { state: 'done', students: found.data.content ?? [] } : { state: 'failed' });
  };

  const showsAdmins = answer.state === 'none' && showCurrentAdmins;
  const students = answer.state === 'done' ? answer.students : showsAdmins ? admins : [];
  const heading = showsAdmins
    ? admins.length > 0 && t(isClub ? 'SelectUserSlideUp.currentZelOwners' : 'SelectUserSlideUp.currentZelPromoters')
    : answer.state === 'done' && t('SelectUserSlideUp.searchResults');

  const control = (student: StudentSmallDTO) => {
    if (!admins.some(({ id }) => id === student.id)) {
      return (
        <BasicButton
          buttonColor={color.azureBlue}
          accessibilityLabel={`${t('general.actions.add')} ${student.fullName}`}
          icon={<MaterialIcons name="add" size={22} color={color.white} />}
          onPress={() => onAddAdmin(student)}
        />
      );
    }
    if (!showsAdmins || !onDeleteAdmin) {
      return <MaterialIcons name="check" size={22} color={color.grayWhite} style={styles.check} />;
    }
    const onRemove = () => onDeleteAdmin(student);
    return (
      <BasicButton
        buttonColor={color.red}
        accessibilityLabel={`${t('general.actions.remove')} ${student.fullName}`}
        icon={<MaterialIcons name="close" size={22} color={color.white} />}
        onPress={() => confirmRemoveAdmin({ admins, studentId: student.studentId, isClub, onRemove })}
      />
    );
  };

  return (
    <View style={styles.column}>
      <CustomTextInput
        value={text}
        onChange={search}
        multiline={false}
        placeholder={t('SelectUserSlideUp.inputPlaceholder')}
      />
      {answer.state === 'loading' && <ActivityIndicator style={styles.info} />}
      {answer.state === 'failed' && <LoadFailed onRetry={() => search(text)} />}
      {heading && (
        <CustomText bold style={styles.info}>
          {heading}
        </CustomText>
      )}
      <FlatList
        data={students}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        ItemSeparatorComponent={Separator}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <Avatar pictureUrl={item.pictureUrl} size={40} />
            <CustomText numberOfLines={1} style={styles.name}>
              {item.fullName}
            </CustomText>
            {control(item)}
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  info: { marginVertical: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8 },
  name: { flex: 1 },
  check: { marginHorizontal: 8 },
});
