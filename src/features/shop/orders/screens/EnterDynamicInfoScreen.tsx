import { useEffect, useEffectEvent, useState } from 'react';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import type { ScreenProps } from '#/core/navigation/routes';
import { useStayWhile } from '#/core/navigation/useBackKey';
import { useSend } from '#/core/useSend';
import { ZelProductActions } from '../../actions';
import type { LoadedOrderForm } from '../../types';
import { CheckoutHeader } from '../components/CheckoutHeader';
import { TicketForm } from '../components/TicketForm';
import { loadOrderForms, submittedAnswers } from '../ticketForm';
import { useCheckoutStep } from '../useCheckoutStep';

/** Asks the buyer of a reserved order what its organisers want to know. */
export function EnterDynamicInfoScreen({ route, navigation }: ScreenProps<'EnterDynamicInfo'>) {
  const { orderId, popCount = 1 } = route.params;
  const [sections, setSections] = useState<LoadedOrderForm[]>();
  const [failed, setFailed] = useState(false);
  const [submit, submitting] = useSend(ZelProductActions.onSubmitProductDynamicInfoRequest);
  const { goOn, isMarking } = useCheckoutStep(popCount);
  useStayWhile(isMarking);

  const load = () => {
    setFailed(false);
    loadOrderForms(orderId).then(setSections, () => setFailed(true));
  };
  const start = useEffectEvent(load);
  useEffect(() => start(), []);

  return (
    <>
      <CheckoutHeader orderId={orderId} isBusy={isMarking} close={() => navigation.pop(popCount)} />
      <ScreenContainer bottomPadding={false}>
        {sections ? (
          <TicketForm
            sections={sections}
            isBusy={submitting || isMarking}
            onSubmit={(values) =>
              submit({ data: submittedAnswers(values) }, { onDone: () => void goOn(orderId, { formsSent: true }) })
            }
          />
        ) : (
          <LoadStatus failed={failed} onRetry={load} />
        )}
      </ScreenContainer>
    </>
  );
}
