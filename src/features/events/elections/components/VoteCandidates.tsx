import Animated, { LinearTransition } from 'react-native-reanimated';
import type { ElectionPostDTO } from '../../types';
import type { Choice, ChoiceEvent } from '../ballot';
import { useSettled } from '../useSettled';
import { VoteCandidateRow } from './VoteCandidateRow';

interface Props {
  post: ElectionPostDTO;
  choice: Choice;
  onChoose: (event: ChoiceEvent) => void;
}

/** All who can be voted for. In a ranking the numbers change at once, and the rows follow. */
export function VoteCandidates({ post, choice, onChoose }: Props) {
  const order = useSettled(choice.order);
  return order.map((candidateId) => (
    <Animated.View key={candidateId} layout={LinearTransition.duration(200)}>
      <VoteCandidateRow candidateId={candidateId} post={post} choice={choice} onChoose={onChoose} />
    </Animated.View>
  ));
}
