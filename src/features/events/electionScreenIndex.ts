export { BeginElectionVoteScreen } from './elections/screens/BeginElectionVoteScreen';
export { ElectionCandidateScreen } from './elections/screens/ElectionCandidateScreen';
export { ElectionPostScreen } from './elections/screens/ElectionPostScreen';
export { ElectionVoteScreen } from './elections/screens/ElectionVoteScreen';
export { ElectionVoteSuccessScreen } from './elections/screens/ElectionVoteSuccessScreen';
export { ElectionVoteTicketScreen } from './elections/screens/ElectionVoteTicketScreen';
export { ZelEventRecommendationsScreen } from './screens/ZelEventRecommendationsScreen';
