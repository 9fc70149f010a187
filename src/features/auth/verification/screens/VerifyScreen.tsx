import { useRef } from 'react';
import { useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { FormFields } from '#/components/containers/FormFields';
import { FormImageInput } from '#/components/inputs/FormImageInput';
import { useFieldValue } from '#/components/inputs/useFieldValue';
import { programTitle } from '#/components/sheets/programTitle';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useLeadOn } from '#/core/navigation/useLeave';
import { tellFailure } from '#/core/requests/tellFailure';
import { dispatch, getState } from '#/core/store';
import { useKeyboardShown } from '#/core/useKeyboardShown';
import { useSend } from '#/core/useSend';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { BigTextInput } from '../../components/BigTextInput';
import { BrandText } from '../../components/BrandText';
import { OnboardingActionButtonBar, useActionBarHeight } from '../../components/OnboardingActionButtonBar';
import { QuestionTitle } from '../../components/QuestionTitle';
import { pushNextStep } from '../../pushNextStep';
import { useStartOver } from '../../useStartOver';
import { ExpectedExamInput } from '../components/ExpectedExamInput';
import { OnboardingStep } from '../components/OnboardingStep';
import { ProgramInput } from '../components/ProgramInput';
import { SelectUniversityInput } from '../components/SelectUniversityInput';
import { ACCOUNT_PICTURE, type StudentForm, useStudentForm } from '../useStudentForm';

/** The first step after a sign-up: who the student is, and what and where they study. */
export function VerifyScreen() {
  const { t, language } = useTranslation();
  const leadOn = useLeadOn();
  const student = useAppSelector((state) => state.user.current);
  const signInEmail = useAppSelector((state) => state.authentication.fbToken?.email);
  const barHeight = useActionBarHeight();
  const keyboardShown = useKeyboardShown();
  const imageSlideUp = useRef<SlideUpHandle>(null);
  const [send, busy] = useSend(UserActions.onSetNameRequest);
  const startOver = useStartOver(busy);

  const save = ({ firstName, lastName, image, expectedExam: [expectedExam], university, program }: StudentForm) => {
    const programText = programTitle(program, language);
    send(
      {
        firstName,
        lastName,
        image: image.type === ACCOUNT_PICTURE ? {} : image,
        studyPacePercentage: student.studyPacePercentage ?? '',
        phone: student.phone ?? '',
        // Their record may have failed to load, and an empty address would take the known one's place.
        email: student.email ?? signInEmail ?? '',
        institutionId: university[0],
        expectedExam,
        programId: program.id,
        programText,
      },
      {
        onDone: () => {
          // Whoever comes back here needn't upload it again.
          setValue('image', { ...image, type: ACCOUNT_PICTURE });
          const { instance, baseInfo } = getState().authentication;
          // Those who are verified by then have passed the steps that tell the service what they study.
          if (instance?.verified && baseInfo) dispatch(UserActions.onSetUserBaseInfoRequest(baseInfo, tellFailure));
          leadOn(pushNextStep);
        },
      },
    );
  };

  const { control, submit, setFocus, setValue } = useStudentForm(save);
  const { errors, isSubmitted } = useFormState({ control });
  const [institutionId] = useFieldValue(control, 'university');

  return (
    <OnboardingStep step={1} onBack={startOver}>
      <FormFields isSaving={busy} style={[styles.column, { paddingBottom: barHeight + 30 }]}>
        <BrandText bold={false} fontSize={30}>
          {t('onboarding.verify.verifyTitle')}
        </BrandText>
        <CustomText color={color.white} textAlign="center">
          {t('onboarding.verify.verifySubtitle')}
        </CustomText>
        <View style={styles.picture}>
          <FormImageInput
            name="image"
            control={control}
            slideUpRef={imageSlideUp}
            size={WINDOW_WIDTH / 3}
            round
            newLayout
            backgroundColor="rgba(255,255,255,0.6)"
            iconColor={color.gray}
            error={Boolean(errors.image)}
          />
        </View>

        <QuestionTitle
          textKey="onboarding.verify.inputs.nameTitle"
          error={Boolean(errors.firstName || errors.lastName)}
        />
        <BigTextInput
          name="firstName"
          control={control}
          placeholder={t('onboarding.verify.inputs.firstNamePlaceholder')}
          autoComplete="given-name"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => setFocus('lastName')}
        />
        <BigTextInput
          name="lastName"
          control={control}
          placeholder={t('onboarding.verify.inputs.lastNamePlaceholder')}
          autoComplete="family-name"
        />

        <QuestionTitle textKey="onboarding.verify.inputs.examTitle" error={Boolean(errors.expectedExam)} />
        <ExpectedExamInput
          name="expectedExam"
          control={control}
          placeholder={t('onboarding.verify.inputs.examPlaceholder')}
        />

        <QuestionTitle textKey="onboarding.verify.inputs.studyPlaceTitle" error={Boolean(errors.university)} />
        <SelectUniversityInput
          name="university"
          control={control}
          placeholder={t('onboarding.verify.inputs.studyPlacePlaceholder')}
          // The old programme belongs to the old university.
          onChange={() => setValue('program', {}, { shouldValidate: isSubmitted })}
        />

        {institutionId !== undefined && (
          <>
            <QuestionTitle textKey="onboarding.handleCourses.selectProgramTitle" error={Boolean(errors.program)} />
            <ProgramInput
              name="program"
              control={control}
              placeholder={t('onboarding.handleCourses.selectProgramPlaceholder')}
              institutionId={institutionId}
            />
          </>
        )}
      </FormFields>
      {!keyboardShown && (
        <OnboardingActionButtonBar
          submitText={t('onboarding.welcome.signup')}
          backgroundColor="rgba(255,255,255,0.4)"
          loading={busy}
          onSubmit={submit}
        />
      )}
    </OnboardingStep>
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: 30, gap: 10 },
  picture: { alignItems: 'center', marginVertical: 10 },
});
