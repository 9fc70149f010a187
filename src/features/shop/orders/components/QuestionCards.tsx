import type { Control } from 'react-hook-form';
import { Card } from '#/components/cards/Card';
import { CustomText } from '#/components/text/CustomText';
import { useTranslation } from '#/i18n';
import type { LoadedOrderForm } from '../../types';
import { askable, entriesOf, type TicketFormValues } from '../ticketForm';
import { QuestionInput } from './QuestionInput';

interface Props {
  /** All that the form asks; */
  sections: LoadedOrderForm[];
  /** the cards are those of one of them. */
  section: LoadedOrderForm;
  control: Control<TicketFormValues>;
}

/** The organisers' questions about one kind of ticket or product, once for each that is bought. */
export function QuestionCards({ sections, section: { entity, data }, control }: Props) {
  const { t } = useTranslation();
  const entries = entriesOf(sections);
  const indexOf = (userProductId: number, questionId: number) =>
    entries.findIndex((entry) => entry.userProductId === userProductId && entry.questionId === questionId);
  const introduction = data[0]?.dynamicInfo.description;
  return (
    <>
      {Boolean(introduction) && <CustomText>{introduction}</CustomText>}
      {data.map(({ userProductId, dynamicInfo }, place) => (
        <Card key={userProductId} style={{ marginVertical: 0 }}>
          <CustomText bold size="large">
            {`${t(entity.entityType === 'TICKET' ? 'zelProduct.ticket' : 'zelProduct.product')} ${place + 1}`}
          </CustomText>
          {askable(dynamicInfo.questions).map((question) => (
            <QuestionInput
              key={question.questionId}
              question={question}
              index={indexOf(userProductId, question.questionId)}
              control={control}
            />
          ))}
        </Card>
      ))}
    </>
  );
}
