export { BeginElectionVoteScreen } from './screens/BeginElectionVoteScreen';
export { ElectionCandidateScreen } from './screens/ElectionCandidateScreen';
export { ElectionPostScreen } from './screens/ElectionPostScreen';
export { ElectionVoteScreen } from './screens/ElectionVoteScreen';
export { ElectionVoteSuccessScreen } from './screens/ElectionVoteSuccessScreen';
export { ElectionVoteTicketScreen } from './screens/ElectionVoteTicketScreen';
export { ZelEventRecommendationsScreen } from './screens/ZelEventRecommendationsScreen';
