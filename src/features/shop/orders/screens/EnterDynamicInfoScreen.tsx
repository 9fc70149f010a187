import { useEffect, useEffectEvent, useState } from 'react';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import type { ScreenProps } from '#/core/navigation/routes';
import { outcomeOf } from '#/core/requests/RequestError';
import { tellFailure } from '#/core/requests/tellFailure';
import type { LoadState } from '#/core/useLoad';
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
  const [state, setState] = useState<LoadState>('loading');
  const [submit, submitting] = useSend(ZelProductActions.onSubmitProductDynamicInfoRequest);
  const checkout = useCheckoutStep({ popCount, close: () => navigation.pop(popCount) });
  const isBusy = submitting || checkout.isBusy;

  const load = () => {
    setState('loading');
    loadOrderForms(orderId).then(setSections, (error) => {
      setState(outcomeOf(error));
      void checkout.refused(orderId, () => {});
    });
  };
  const start = useEffectEvent(load);
  useEffect(() => start(), []);

  return (
    <>
      <CheckoutHeader orderId={orderId} isBusy={isBusy} isSending={submitting} checkout={checkout} />
      <ScreenContainer bottomPadding={false}>
        {sections ? (
          <TicketForm
            orderId={orderId}
            sections={sections}
            isBusy={isBusy}
            onSubmit={(values) =>
              submit(
                { data: submittedAnswers(values) },
                {
                  onDone: () => void checkout.goOn(orderId, { formsSent: true }),
                  onFailed: (error) => void checkout.refused(orderId, () => tellFailure(error)),
                },
              )
            }
          />
        ) : (
          <LoadStatus state={state} onRetry={load} />
        )}
      </ScreenContainer>
    </>
  );
}
