import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act } from 'react';
import { Provider } from 'react-redux';
import { drawPage } from '#/core/testing/drawPage';
import { slowService } from '#/shell/testing/slowService';
import { ZelProductActions } from '../../actions';
import { UserTicketsScreen } from './UserTicketsScreen';

const Steps = createStackNavigator();

test('a ticket stays under what is to come while its party goes on, until it is passed on', async () => {
  const { store, call } = slowService();
  // Half past one at night in Stockholm.
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-06-13T23:30:00Z'));
  await drawPage(
    <Provider store={store}>
      <NavigationContainer>
        <Steps.Navigator>
          <Steps.Screen name="UserTickets" component={UserTicketsScreen} />
        </Steps.Navigator>
      </NavigationContainer>
    </Provider>,
  );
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
