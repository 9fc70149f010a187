/*
 * Puts the list of frequently asked questions in a full-width card. Loading and errors are left to
 * the list.
 */
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { QuestionsAnswersList } from './QuestionsAnswersList';

export function QuestionsAnswersCard() {
  return (
    <CardWithHeader type="zelFAQ" showIcon={false}>
      <CardBodyContainerFullWidth>
        <QuestionsAnswersList />
      </CardBodyContainerFullWidth>
    </CardWithHeader>
  );
}
