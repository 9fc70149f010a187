/*
 * Gathers the Swedish texts from their JSON tables into the object that `src/i18n/index.ts`
 * registers as the `translation` resource for 'sv'. A text is then found by a dotted path: first
 * the table's name in this object, then the path within its JSON. Swedish is both the starting and
 * the fallback language, so these tables also answer for a text that the English ones lack. The
 * reverse doesn't hold: a text missing here has nothing behind it, so i18next gives back the key
 * itself, while `dynamic` gives the caller's fallback.
 */
import addImageSlideUp from './addImageSlideUp.json';
import onboarding from './auth/onboarding.json';
import verification from './auth/verification.json';
import chat from './chat/chat.json';
import editClubRoleModal from './clubs/editClubRoleModal.json';
import zelClub from './clubs/zelClub.json';
import zelClubsCard from './clubs/zelClubsCard.json';
import zelClubTab from './clubs/zelClubTab.json';
import zelSchool from './clubs/zelSchool.json';
import companyScreen from './education/companyScreen.json';
import course from './education/course.json';
import searchScreen from './education/searchScreen.json';
import university from './education/university.json';
import showTicketScreen from './events/showTicketScreen.json';
import zelElection from './events/zelElection.json';
import zelEvent from './events/zelEvent.json';
import zelEventsCard from './events/zelEventsCard.json';
import zelEventTicketsListScren from './events/zelEventTicketsListScren.json';
import buddiesCard from './feed/buddiesCard.json';
import comment from './feed/comment.json';
import commentsScreen from './feed/commentsScreen.json';
import coursesNotAsked from './feed/coursesNotAsked.json';
import coursesNotRated from './feed/coursesNotRated.json';
import courseTopic from './feed/courseTopic.json';
import feed from './feed/feed.json';
import imageScreen from './feed/imageScreen.json';
import inspirationCollection from './feed/inspirationCollection.json';
import institutionTopic from './feed/institutionTopic.json';
import inviteCodes from './feed/inviteCodes.json';
import relatedCompanies from './feed/relatedCompanies.json';
import workExperienceInspirations from './feed/workExperienceInspirations.json';
import zelCoinsRating from './feed/zelCoinsRating.json';
import zelEventCard from './feed/zelEventCard.json';
import zelInspirations from './feed/zelInspirations.json';
import zelNow from './feed/zelNow.json';
import zelTraitStudent from './feed/zelTraitStudent.json';
import general from './general.json';
import languageSelector from './languageSelector.json';
import becomeMember from './memberships/becomeMember.json';
import membershipOffers from './memberships/membershipOffers.json';
import userMemberships from './memberships/userMemberships.json';
import notifications from './notifications/notifications.json';
import editEventView from './organiser/editEventView.json';
import SelectUserSlideUp from './organiser/SelectUserSlideUp.json';
import ticket from './organiser/ticket.json';
import platform from './platform.json';
import buddyButton from './profile/buddyButton.json';
import profile from './profile/profile.json';
import userProfile from './profile/userProfile.json';
import zelProfile from './profile/zelProfile.json';
import settingsScreen from './settings/settingsScreen.json';
import zelMenu from './settings/zelMenu.json';
import shell from './shell.json';
import productOffer from './shop/productOffer.json';
import productOrder from './shop/productOrder.json';
import stripe from './shop/stripe.json';
import zelProduct from './shop/zelProduct.json';
import zelTicket from './shop/zelTicket.json';
import updateAppScreen from './updateAppScreen.json';
import subscription from './wallet/subscription.json';
import subscriptions from './wallet/subscriptions.json';
import wallet from './wallet/wallet.json';
import zelWallet from './wallet/zelWallet.json';

/**
 * The property names are the first part of each text's path, and the folders are not:
 * `./feed/comment.json` answers to `comment`, not to `feed.comment`. Renaming an import here
 * therefore breaks the keys that begin with it; `platform` is also written into the `setOwnTexts`
 * call. `TextKey` is derived from the English tables alone, so `t` refuses a literal key that
 * exists only here, and the type doesn't show when one is missing here. Plural forms live in the
 * same tables: for a count of 2 `pluralKey` looks for the key with `_plural` added, for 1 it takes
 * the plain key.
 */
export default {
  showTicketScreen,
  zelEventsCard,
  zelClubsCard,
  zelClubTab,
  SelectUserSlideUp,
  addImageSlideUp,
  becomeMember,
  buddiesCard,
  buddyButton,
  chat,
  comment,
  commentsScreen,
  companyScreen,
  course,
  courseTopic,
  coursesNotAsked,
  coursesNotRated,
  editClubRoleModal,
  editEventView,
  feed,
  general,
  imageScreen,
  inspirationCollection,
  institutionTopic,
  inviteCodes,
  languageSelector,
  membershipOffers,
  notifications,
  onboarding,
  platform,
  productOffer,
  productOrder,
  profile,
  relatedCompanies,
  searchScreen,
  settingsScreen,
  shell,
  stripe,
  subscription,
  subscriptions,
  ticket,
  university,
  updateAppScreen,
  userMemberships,
  userProfile,
  verification,
  wallet,
  workExperienceInspirations,
  zelClub,
  zelCoinsRating,
  zelElection,
  zelEvent,
  zelEventCard,
  zelEventTicketsListScren,
  zelInspirations,
  zelMenu,
  zelNow,
  zelProduct,
  zelProfile,
  zelSchool,
  zelTicket,
  zelTraitStudent,
  zelWallet,
};
