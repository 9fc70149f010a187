import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { Provider } from 'react-redux';
import { drawPage } from '#/core/testing/drawPage';
import { slowService } from '#/shell/testing/slowService';
import { UserTicketsScreen } from './UserTicketsScreen';

const Steps = createStackNavigator();

test('a ticket stays under what is to come while its party goes on', async () => {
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
});
