import { bySale, ticketSale } from './ticketSales';

const [PAST, AHEAD] = ['2020-01-01 12:00:00', '2099-01-01 12:00:00'];

test('tickets that can be bought stand first, and those that are gone last', () => {
  const tickets = [
    { label: 'over', productsLeft: true, productSalesToDate: PAST },
    { label: 'sold out before its release', productsLeft: false, productSalesFromDate: AHEAD },
    { label: 'released later', productsLeft: 5, productSalesFromDate: AHEAD },
    { label: 'on sale', productsLeft: true, productSalesFromDate: PAST, productSalesToDate: AHEAD },
    { label: 'without dates', productsLeft: 1 },
  ];
  expect(bySale(tickets).map((ticket) => `${ticket.label}: ${ticketSale(ticket)}`)).toEqual([
    'on sale: open',
    'without dates: open',
    'released later: ahead',
    'over: ended',
    'sold out before its release: soldOut',
  ]);
});
