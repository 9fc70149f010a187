/** The colour of each kind of feed card. */
export const TAB_COLORS: Record<string, string> = {
  zelPosts: '#94D0E4',
  zelClubs: '#4CC2E3',
  zelNow: '#85E3DA',
  zelBoards: '#21A7E9',
  zelRatings: '#70D7DE',
  zelBuddies: '#0798ED',
  zelCourses: '#7CDEDC',
  zelQuestions: '#4CC2E3',
  zelEmployers: '#62CFE0',
  zelInspirations: '#30B1E7',
  zelCoins: '#4EC2E3',
  zelTraits: '#4CC2E3',
  zelInvites: '#4EC2E3',
  zelEvent: '#4CC2E3',
  carousel: '#BFBEBE',
  zelDeals: '#4CC2E3',
};
