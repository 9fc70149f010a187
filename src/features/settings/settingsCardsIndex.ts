export { AccountSettingsCard } from './components/AccountSettingsCard';
export { ProfileSettingsCard } from './components/ProfileSettingsCard';
export { QuestionsAnswersCard } from './components/QuestionsAnswersCard';
export { QuestionsAnswersList } from './components/QuestionsAnswersList';
