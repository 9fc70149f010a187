import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { Card } from '#/components/cards/Card';
import { ImageBoard } from '#/components/images/ImageBoard';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { InspirationActions } from '#/features/feed/actions';
import { UserActions } from '#/features/profile/actions';
import { AddImageModal } from '#/features/profile/editing/components/AddImageModal';
import { useTour } from '#/features/profile/useTour';
import { useTranslation } from '#/i18n';
import { BrandText } from '../components/BrandText';
import { OnboardingBackground } from '../components/OnboardingBackground';
import { StepIndicator } from '../components/StepIndicator';

/** Invites a new student to begin a board about the first hobby that was chosen. */
export function AddInspirationScreen() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const [adding, setAdding] = useState(false);
  const { take } = useTour('profile-zelBoards');
  const { inspirationCollections: boards = [] } = useAppSelector(({ user }) => user.current);
  const hobby = useAppSelector(({ authentication }) => authentication.selectedHobbies[0]);
  const { exampleImgUrl1, exampleImgUrl2, exampleImgUrl3, exampleImgUrl4 } = hobby ?? {};
  const name = hobby?.hobbyName ?? '';
  const hasBoards = boards.length > 0;

  useEffect(() => {
    if (!hasBoards) dispatch(UserActions.onGetCurrentUserRequest());
  }, [dispatch, hasBoards]);

  return (
    <OnboardingBackground>
      <StepIndicator step={5} />
      <View style={styles.page}>
        <BrandText fontSize={33}>{t('onboarding.firstBoardTitle', { name })}</BrandText>
        <BrandText fontSize={18}>{t('onboarding.firstBoardText')}</BrandText>
        <Card contentStyle={styles.board}>
          <CustomText bold size="large" fontStyle="italic">{`zelBoard - ${name}`}</CustomText>
          <ImageBoard
            pictureUrlList={[exampleImgUrl1, exampleImgUrl2, exampleImgUrl3, exampleImgUrl4]}
            size={WINDOW_WIDTH - 160}
            spacing={5}
            borderRadius={12}
          />
          <CustomText fontStyle="italic" textAlign="right" color={color.grayLight}>
            {t('onboarding.example')}
          </CustomText>
        </Card>
      </View>
      <View style={[styles.buttons, { paddingBottom: bottom + 15 }]}>
        <CustomButton
          type="white"
          size="gigantic"
          text={t('onboarding.uploadPicture')}
          onPress={() => setAdding(true)}
        />
        <CustomText color={color.white} onPress={() => dispatch(InspirationActions.onCreateInspirationSuccess({}))}>
          {t('onboarding.later')}
        </CustomText>
      </View>
      <AddImageModal
        modalVisible={adding}
        closeModal={() => setAdding(false)}
        collectionId={boards[0]?.id}
        onUploadSuccess={take}
      />
    </OnboardingBackground>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 15, paddingHorizontal: 20 },
  board: { gap: 8 },
  buttons: { alignItems: 'center', gap: 12 },
});
