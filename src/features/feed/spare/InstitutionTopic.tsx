/*
 * Draws a question about a university as a card, with the university's picture rising over the top
 * of the question box and the student's portrait over its left edge. Both pictures can be pressed
 * and push a screen of their own, with the name passed along beside the id.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { CardWithTab } from '#/components/cards/CardWithTab';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { CardHeader } from '../components/CardHeader';
import { Separator } from '../components/Separator';
import type { InstitutionQuestion } from '../types';
import { RateAnswerPanel } from './RateAnswerPanel';

/** What a student asks about a university. */
export function InstitutionTopic({ item: { object } }: { item: { object?: InstitutionQuestion | null } }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // Without a university there is no subject and no card. The student may be missing: then the
  // portrait is left out and the box keeps its room for it.
  if (!object?.institution) return null;
  const { student, institution, header } = object;
  const { id: institutionId, institutionName: name, smallImageUrl } = institution;
  return (
    <CardWithTab type="zelQuestions">
      <CardHeader user={student} text={t('institutionTopic.subtitle')} />
      <View style={styles.question}>
        <Pressable
          accessibilityRole="button"
          onPress={() => navigation.push('University', { universityId: institutionId, name })}
          style={styles.institution}
        >
          <Avatar pictureUrl={smallImageUrl} size={60} />
          <CustomText bold textAlign="center">
            {name}
          </CustomText>
        </Pressable>
        <CustomText size="huge" textAlign="center">
          {header}
        </CustomText>
        {student && (
          <AvatarWithBorder
            size={86}
            borderWidth={3}
            pictureUrl={student.pictureUrl}
            name={student.fullName}
            onPress={() => navigation.push('Profile', { userId: student.id, name: student.fullName })}
            style={styles.student}
          />
        )}
      </View>
      <Separator />
      <RateAnswerPanel type="zelQuestions" />
    </CardWithTab>
  );
}

/**
 * The student's portrait has size 86, so `left: -43` puts half of it outside the box. The left
 * margin of 43 makes room for that half, and the left padding of 50, which wins over the general
 * 15, keeps the text 7 clear of the other half. The minimum height of 110 leaves space for the
 * portrait, which takes no part in the layout, beside a short question. Where the content fills
 * the box, the university's picture starts at 15 - 45, which is 30 above the top edge, within the
 * top margin of 35.
 */
const styles = StyleSheet.create({
  institution: { alignItems: 'center', marginTop: -45, marginBottom: 5 },
  question: {
    minHeight: 110,
    justifyContent: 'center',
    marginTop: 35,
    marginLeft: 43,
    paddingLeft: 50,
    padding: 15,
    borderRadius: 12,
    backgroundColor: color.whiteShadeDark,
  },
  student: { position: 'absolute', left: -43 },
});
