import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomModal } from '#/components/containers/CustomModal';
import { CustomSelectInput } from '#/components/inputs/CustomSelectInput';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import type { SelectionId } from '#/components/sheets/selection';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { UNIVERSITY_LIST } from '#/core/constants';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { AntagningVerificationSlideUp } from '../verification/components/AntagningVerificationSlideUp';
import { updateCourses } from '../verification/updateCourses';

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
}

/** The student picks a university and signs in; the service itself reads the courses from the page. */
export function UpdateCoursesModal({ modalVisible = false, closeModal }: Props) {
  const { t } = useTranslation();
  const login = useRef<SlideUpHandle>(null);
  const [selection, setSelection] = useState<SelectionId[]>([]);
  const [pressed, setPressed] = useState(false);
  const [loadingMessage, setLoadingMessage] = useState('');

  const onPressLogin = () => {
    setPressed(true);
    if (selection.length > 0) login.current?.show();
  };

  const onPressCancel = () => {
    closeModal();
    setPressed(false);
    setSelection([]);
  };

  const onFetchedHTML = (html: string) =>
    updateCourses({ html })
      .then(
        () => showAlert(t('userProfile.zelCourses.updateZelCoursesModal.successMessage')),
        () => showAlert(t('onboarding.verify.verificationErrorTitle'), t('onboarding.verify.verificationErrorBody')),
      )
      .finally(() => {
        login.current?.hide();
        setLoadingMessage('');
        closeModal();
      });

  return (
    <CustomModal visible={modalVisible} onClose={onPressCancel}>
      <View style={styles.column}>
        <CustomText bold size="large" color={color.white} textAlign="center">
          {t('userProfile.zelCourses.updateCoursesButtonText')}
        </CustomText>
        <CustomText color={color.white}>{t('userProfile.zelCourses.updateZelCoursesModal.body')}</CustomText>
        <CustomText color={pressed && selection.length === 0 ? color.red : color.white}>
          {t('userProfile.zelCourses.updateZelCoursesModal.step1')}
        </CustomText>
        <CustomSelectInput
          darkMode
          placeholder={t('userProfile.zelCourses.updateZelCoursesModal.selectUniversity')}
          sliderHeader={t('userProfile.zelCourses.updateZelCoursesModal.selectUniversity')}
          data={UNIVERSITY_LIST}
          submitText={t('general.actions.select')}
          value={selection}
          setValue={setSelection}
        />
        <CustomText color={color.white}>{t('userProfile.zelCourses.updateZelCoursesModal.step2')}</CustomText>
        <BasicButton
          text={t('userProfile.zelCourses.updateZelCoursesModal.loginButtonText')}
          textColor={color.white}
          buttonColor={color.azureBlue}
          onPress={onPressLogin}
        />
      </View>
      <BasicButton
        text={t('general.actions.cancel')}
        textColor={color.white}
        buttonColor={color.grayDark}
        style={styles.cancel}
        onPress={onPressCancel}
      />
      <AntagningVerificationSlideUp
        slideUpRef={login}
        universityName={UNIVERSITY_LIST.find(({ id }) => id === selection[0])?.label}
        loadingMessage={loadingMessage}
        setLoadingMessage={setLoadingMessage}
        onFetchedHTML={onFetchedHTML}
      />
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, padding: 20, gap: 15 },
  cancel: { alignSelf: 'center', marginBottom: 15 },
});
