import { valibotResolver } from '@hookform/resolvers/valibot';
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { useForm } from '#/core/useForm';
import { useLoad } from '#/core/useLoad';
import { ZelProductActions } from '../actions';
import type { LoadedOrderForm } from '../types';
import { useOfferStatus } from '../useOfferStatus';
import { entriesOf, type TicketFormValues, ticketFormSchema } from './ticketForm';

/** What the organisers ask about a ticket, once for each that is chosen, before it lies in the cart. */
export function useTicketQuestions(productOfferId: number) {
  const dispatch = useAppDispatch();
  const { offer, status } = useOfferStatus(productOfferId);
  const kept = useAppSelector(({ productOrder }) => productOrder.ticketAnswers);
  const { control, getValues, setValue, trigger } = useForm<TicketFormValues>({
    resolver: valibotResolver(ticketFormSchema) as never,
    mode: 'onChange',
    defaultValues: { questions: [] },
  });
  const { dynamicInfo, productBase } = offer;
  const dynamicInfoId = dynamicInfo?.dynamicInfoId ?? 0;
  const questions = dynamicInfo?.questions;
  // Without them nothing is asked here, but at the till.
  useLoad(dynamicInfoId && !questions ? String(dynamicInfoId) : null, (cb) =>
    ZelProductActions.onGetDynamicInfoRequest({ dynamicInfoId, productOfferId }, cb),
  );

  const count = dynamicInfo && questions ? status.totalProductsSelected : 0;
  const section: LoadedOrderForm = {
    entity: { entityType: productBase?.productType },
    data: Array.from({ length: count }, (_, userProductId) => ({
      userProductId,
      dynamicInfo: { dynamicInfoId, ...dynamicInfo },
    })),
  };
  const ask = useEffectEvent(() => setValue('questions', entriesOf([section], [...getValues('questions'), ...kept])));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each ticket more has questions of its own
  useEffect(() => ask(), [count, questions]);

  return {
    section,
    control,
    /** Marks what is missing. */
    checkAnswers: () => trigger(undefined, { shouldFocus: true }),
    keepAnswers: () =>
      questions &&
      dispatch(ZelProductActions.onKeepTicketAnswersRequest({ dynamicInfoId, answers: getValues('questions') })),
  };
}
