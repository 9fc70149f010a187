import { StyleSheet, TextInput, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { BasicButton } from '#/components/buttons/BasicButton';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { CustomText } from '#/components/text/CustomText';
import { textFont } from '#/components/text/textFont';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import type { RatedKind, Scores } from '../types';
import { RatingCriteriaGrid } from './RatingCriteriaGrid';
import { RatingVerificationGate } from './RatingVerificationGate';

interface Props {
  type: RatedKind;
  scores: Scores;
  setScores: (scores: Scores) => void;
  comment: string;
  setComment: (comment: string) => void;
  loading: boolean;
  onSubmit: () => void;
  /** Whoever has to get verified first only sees it, behind the way there. */
  onGetVerified?: () => void;
}

/** What a student who was there thinks: stars for each thing, and a few words. */
export function RatingForm({ type, scores, setScores, comment, setComment, loading, onSubmit, onGetVerified }: Props) {
  const { t } = useTranslation();
  const isLocked = Boolean(onGetVerified);
  const pictureUrl = useAppSelector(({ user }) => user.current.pictureUrl);
  const texts = type === 'course' ? 'course' : 'university';
  return (
    <View>
      <LockedWhile isSaving={loading} aria-hidden={isLocked} style={styles.column}>
        <CustomText>{t(`${texts}.zelRating.subtitle`)}</CustomText>
        <RatingCriteriaGrid type={type} scores={scores} setScores={isLocked ? undefined : setScores} />
        <View style={styles.row}>
          <Avatar pictureUrl={pictureUrl} size={35} />
          <TextInput
            multiline
            value={comment}
            onChangeText={setComment}
            readOnly={isLocked}
            tabIndex={isLocked ? -1 : 0}
            accessibilityLabel={t('university.zelRating.inputPlaceholder')}
            placeholder={t('university.zelRating.inputPlaceholder')}
            placeholderTextColor={color.slate}
            selectionColor={color.azureBlue}
            style={styles.field}
          />
        </View>
        <BasicButton
          size="large"
          buttonColor={color.azureBlue}
          textColor={color.white}
          text={t(`${texts}.zelRating.buttonText`)}
          loading={loading}
          disabled={isLocked}
          onPress={onSubmit}
          style={styles.button}
        />
      </LockedWhile>
      {onGetVerified && <RatingVerificationGate onGetVerified={onGetVerified} />}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 10 },
  row: { flexDirection: 'row', gap: 10 },
  field: {
    flex: 1,
    minHeight: 60,
    padding: 10,
    borderRadius: 12,
    fontSize: 16,
    fontFamily: textFont,
    color: color.gray,
    backgroundColor: color.whiteShadeDark,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  button: { alignSelf: 'center' },
});
