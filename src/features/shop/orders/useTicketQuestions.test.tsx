import { act, type ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { createStore, type Reducers } from '#/core/store';
import { drawPage } from '#/core/testing/drawPage';
import { ZelProductActions } from '../actions';
import { productOfferReducer } from '../offerSlices';
import { QuestionCards } from './components/QuestionCards';
import { TicketForm } from './components/TicketForm';
import { productOrderReducer } from './productOrderSlice';
import { useTicketQuestions } from './useTicketQuestions';

const OFFER = { productOfferId: 1, dynamicInfo: { dynamicInfoId: 5 } };
const questions = [{ questionId: 2, questionText: 'Allergi?', questionType: 'STRING' as const, mandatory: true }];
const WINDOW = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

let form: ReturnType<typeof useTicketQuestions>;

function Page() {
  form = useTicketQuestions(1);
  return <QuestionCards sections={[form.section]} section={form.section} control={form.control} />;
}

const fields = () => [...document.querySelectorAll<HTMLTextAreaElement>('textarea')];
const answers = () => fields().map(({ value }) => value);

async function write(place: number, text: string) {
  await act(async () => {
    Object.getOwnPropertyDescriptor(HTMLTextAreaElement.prototype, 'value')!.set!.call(fields()[place], text);
    fields()[place].dispatchEvent(new Event('input', { bubbles: true }));
  });
}

test('each ticket has answers of its own, with which the form at the till starts', async () => {
  const reducers = { productOffer: productOfferReducer, productOrder: productOrderReducer };
  const { dispatch, ...store } = createStore(reducers as unknown as Reducers, () => (next) => next);
  const choose = (quantitySelected: number) =>
    act(async () => {
      dispatch(ZelProductActions.onUpdateProductOfferSelectionRequest({ productOfferId: 1, quantitySelected }));
    });
  const draw = (content: ReactNode) =>
    drawPage(
      <Provider store={{ dispatch, ...store }}>
        <SafeAreaProvider initialMetrics={WINDOW}>{content}</SafeAreaProvider>
      </Provider>,
    );
  dispatch(ZelProductActions.onGetProductOfferSuccess(OFFER));
  dispatch(ZelProductActions.onGetDynamicInfoSuccess({ dynamicInfoId: 5, questions }, { ...OFFER, dynamicInfoId: 5 }));
  await draw(<Page />);
  await choose(2);
  await write(0, 'Nötter');
  await write(1, 'Ägg');
  await choose(1);
  await choose(2);
  expect(answers()).toEqual(['Nötter', '']);

  let isComplete = await act(() => form.checkAnswers());
  expect(isComplete).toBe(false);
  await write(1, 'Soja');
  isComplete = await act(() => form.checkAnswers());
  expect(isComplete).toBe(true);

  // The offer is asked for again whenever its page is in front; that answer only names the form.
  await act(async () => void dispatch(ZelProductActions.onGetProductOfferSuccess(OFFER)));
  expect(answers()).toEqual(['Nötter', 'Soja']);
  await act(async () => void form.keepAnswers());

  const data = [11, 12].map((userProductId) => ({ userProductId, dynamicInfo: { dynamicInfoId: 5, questions } }));
  await draw(
    <TicketForm orderId={9} sections={[{ entity: { entityId: 1 }, data }]} isBusy={false} onSubmit={() => {}} />,
  );
  expect(answers()).toEqual(['Nötter', 'Soja']);

  // The buyer of the next order may not be told that this one was paid on another phone.
  await write(0, 'Fisk');
  await draw(
    <TicketForm orderId={10} sections={[{ entity: { entityId: 1 }, data }]} isBusy={false} onSubmit={() => {}} />,
  );
  expect(answers()).toEqual(['', '']);

  // Until it is paid, the form may be asked again.
  const order = { orderId: 9, orderItems: [{ productOffer: OFFER }] } as never;
  await act(async () => {
    dispatch(ZelProductActions.onGetOrderSuccess(order));
    dispatch(ZelProductActions.onSetOrderPaidSuccess(order));
  });
  expect(store.getState().productOrder.ticketAnswers).toEqual([]);
});
