/*
 * Presents one candidate as a large card with centred picture and name, and two lines of the
 * presentation that can be read further. The record comes from the store by id, while
 * CandidateUsers supplies the function that opens the people behind it.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CustomText } from '#/components/text/CustomText';
import { ReadMoreText } from '#/components/text/ReadMoreText';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { CandidateUsers } from './CandidateUsers';
import { electionCard } from './electionCard';

export function ElectionCandidateCard({ candidateId }: { candidateId: number }) {
  const { name, text, logoUrl } = useAppSelector(({ electionCandidate }) => electionCandidate.items[candidateId]) ?? {};
  // Picture and name share the same open, so either leads to the person or the sheet. A candidate
  // without text gets no empty block below the name.
  return (
    <CandidateUsers candidateId={candidateId}>
      {(open) => (
        <View style={[electionCard.face, styles.card]}>
          <Avatar pictureUrl={logoUrl} size={WINDOW_WIDTH / 2} name={name} onPress={open} />
          <CustomText bold size="large" textAlign="center" onPress={open}>
            {name}
          </CustomText>
          {Boolean(text) && (
            <View style={styles.text}>
              <ReadMoreText numberOfLines={2}>{text}</ReadMoreText>
            </View>
          )}
        </View>
      )}
    </CandidateUsers>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 15, paddingTop: 20 },
  text: { alignSelf: 'stretch' },
});
