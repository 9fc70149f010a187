import { targetOfLink } from './deepLinks';

test.each([
  [
    'zeltora://Company/17',
    {
      root: 'App',
      params: {
        screen: 'FeedTab',
        params: { screen: 'Company', params: { companyId: '17' }, initial: false, merge: false },
      },
    },
  ],
  ['zeltora://Chat/5', { root: 'ChatGroups', params: { screen: 'Chat', params: { chatGroupId: '5' }, merge: false } }],
  [
    'zeltora://UseMagicLink/login/%C3%A5sa%40uni.se/a%2Fb',
    { root: 'UseMagicLink', params: { useMethod: 'login', email: 'åsa@uni.se', inputToken: 'a/b' } },
  ],
  ['zeltora://no/such/path', { root: 'Error' }],
  ['zeltora://ZelClub/..%2F..%2Fapi', { root: 'Error' }],
  ['zeltora://Chat/%E0%A4%A', { root: 'Error' }],
  ['https://elsewhere.example/Chat/5', null],
])('%s', (link, target) => {
  expect(targetOfLink(link)).toEqual(target);
});
