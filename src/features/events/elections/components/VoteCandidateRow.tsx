/*
 * Draws one candidate with the controls that suit the post's voteType: arrows for RANKED, a select
 * button for ONE and MULTI, and none for another type. The row keeps no state of its own. It reads
 * the place and the selection from choice and hands each tap to onChoose as an event, from which
 * ElectionVoteScreen makes the next choice.
 */
import Feather from '@expo/vector-icons/Feather';
import { Pressable, StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomButton } from '#/components/buttons/CustomButton';
import { StatusText } from '#/components/status/StatusText';
import { color, constant } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import type { ElectionPostDTO } from '../../types';
import { type Choice, type ChoiceEvent, isFull } from '../ballot';
import { CandidateRow } from './CandidateRow';
import { electionCard } from './electionCard';

interface Props {
  candidateId: number;
  post: ElectionPostDTO;
  choice: Choice;
  onChoose: (event: ChoiceEvent) => void;
}

/** Somebody to choose, or to move up and down. */
export function VoteCandidateRow({ candidateId, post, choice, onChoose }: Props) {
  const { t } = useTranslation();
  const name = useAppSelector(({ electionCandidate }) => electionCandidate.items[candidateId]?.name);
  // Counted in the newest order, even while the rows still stand in the former one. In the order
  // 8, 3, 5 candidate 3 has place 1, so it is numbered 2 and gets both arrows, while 8 can only go
  // down and 5 only up.
  const place = choice.order.indexOf(candidateId);
  const isRanked = post.voteType === 'RANKED';
  // Sent both by the select button and by the label of somebody already selected, so it is up to
  // choose what a second tap does.
  const select = () => onChoose({ type: 'select', candidateId });
  const mover = (type: 'up' | 'down') => (
    <BasicButton
      accessibilityLabel={t(`zelElection.${type}`, { name })}
      icon={<Feather name={`chevron-${type}`} size={22} color={color.grayDark} />}
      onPress={() => onChoose({ type, candidateId })}
    />
  );

  // A full choice disables only those not yet selected. The selected ones stay open to a tap, or
  // nobody could change a full choice.
  return (
    <View style={electionCard.face}>
      <CandidateRow candidateId={candidateId} position={isRanked ? place + 1 : undefined} lines={5}>
        {isRanked && (
          // Each has its own place, also where the other is missing: a second tap must hit the same one.
          <View style={styles.movers}>
            <View style={styles.mover}>{place > 0 && mover('up')}</View>
            <View style={styles.mover}>{place < choice.order.length - 1 && mover('down')}</View>
          </View>
        )}
        {(post.voteType === 'ONE' || post.voteType === 'MULTI') &&
          (choice.selected.includes(candidateId) ? (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={`${t('general.text.selected')} ${name}`}
              onPress={select}
            >
              <StatusText type="green" text={t('general.text.selected')} />
            </Pressable>
          ) : (
            <CustomButton
              type="blue"
              text={t('general.actions.select')}
              accessibilityLabel={`${t('general.actions.select')} ${name}`}
              disabled={isFull(post, choice)}
              onPress={select}
            />
          ))}
      </CandidateRow>
    </View>
  );
}

/**
 * Follows the theme's medium button height, with 4 added.
 */
const side = constant.BUTTON_HEIGHTS.medium + 4;

const styles = StyleSheet.create({
  movers: { gap: 5 },
  mover: { width: side, height: side },
});
