import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act } from 'react';
import { Provider } from 'react-redux';
import { drawPage } from '#/core/testing/drawPage';
import { UserActions } from '#/features/profile/actions';
import { slowService } from '#/shell/testing/slowService';
import { ZelProductActions } from '../../actions';
import { UserTicketsScreen } from './UserTicketsScreen';

const Steps = createStackNavigator();

/** Half past one at night in Stockholm. */
const NOW = Date.parse('2026-06-13T23:30:00Z');

async function drawTickets() {
  const service = slowService();
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
  await drawPage(
    <Provider store={service.store}>
      <NavigationContainer>
        <Steps.Navigator>
          <Steps.Screen name="UserTickets" component={UserTicketsScreen} />
        </Steps.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return service;
}

test('a ticket stays under what is to come while its party goes on, until it is passed on', async () => {
  const { store, call } = await drawTickets();
  expect(call('userTickets').path).toContain('minEventDate=2026-06-13');

  const ticket = (userProductId: number, label: string) => ({
    userProductId,
    productOffer: { label },
    student: { studentId: 1 },
  });
  const content = [ticket(5, 'Student'), ticket(6, 'Efterfest')];
  await act(() => call('userTickets').answer({ content, number: 0, last: true }));
  expect(document.body.textContent).toMatch(/Student.*Efterfest/);
  const holder = { userProductId: 5, studentId: 2, firstName: 'Bo' };
  act(() => void store.dispatch(ZelProductActions.onShareProductSuccess(holder, holder)));
  expect(document.body.textContent).toContain('Efterfest');
  expect(document.body.textContent).not.toContain('Student');
});

test('without a connection the tickets show that can still be used, whoever has bought them', async () => {
  const { store, call } = await drawTickets();
  const order = (orderId: number, name: string, eventDate: string, ticket = {}) =>
    ZelProductActions.onGetOrderSuccess(
      {
        orderId,
        orderStatus: 'PAID',
        entityObject: { zelClubId: 1, name, eventDate },
        orderItems: [
          {
            orderItemId: orderId,
            productOffer: { productOfferId: 1, productBase: { productBaseId: 1, productType: 'TICKET' } },
            userProducts: [{ userProductId: orderId, student: { studentId: 1 }, userProductStatus: 'PAID', ...ticket }],
          },
        ],
      },
      { orderId },
    );
  const orders = [
    order(1, 'Sommarbal', '2026-06-20 18:00:00'),
    order(2, 'Kräftskiva', '2026-06-13 18:00:00'),
    order(3, 'Vårbal', '2026-05-20 18:00:00'),
    order(4, 'Frukost', '2026-06-20 18:00:00', { userProductStatus: 'USED' }),
    order(5, 'Lunch', '2026-06-20 18:00:00', { student: { studentId: 2 } }),
  ];
  // The list alone was opened, and never the ticket.
  const listed = {
    userProductId: 6,
    student: { studentId: 1 },
    productOffer: { productOfferId: 1, productBase: { productBaseId: 1, productType: 'TICKET' as const } },
    order: { orderId: 6, entityObject: { zelClubId: 1, name: 'Gasque', eventDate: '2026-06-21 18:00:00' } },
    orderItem: { orderItemId: 6 },
  };
  const coming = { userProductStatuses: 'PAID', minEventDate: '2026-06-13' };
  await act(async () => {
    store.dispatch(UserActions.onGetCurrentUserSuccess({ id: 1, studentId: 1 }));
    for (const seen of orders) store.dispatch(seen);
    store.dispatch(ZelProductActions.onGetUserTicketsSuccess({ content: [listed], number: 0, last: true }, coming));
  });
  await act(() => call('userTickets').refuse());
  expect(document.body.textContent).toMatch(/från tidigare.*Kräftskiva.*Sommarbal.*Gasque/);
  expect(document.body.textContent).not.toMatch(/Vårbal|Frukost|Lunch/);
});
