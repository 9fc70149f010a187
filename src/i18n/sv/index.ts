import addImageSlideUp from './addImageSlideUp.json';
import becomeMember from './becomeMember.json';
import buddiesCard from './buddiesCard.json';
import buddyButton from './buddyButton.json';
import chat from './chat.json';
import comment from './comment.json';
import commentsScreen from './commentsScreen.json';
import companyScreen from './companyScreen.json';
import course from './course.json';
import coursesNotAsked from './coursesNotAsked.json';
import coursesNotRated from './coursesNotRated.json';
import courseTopic from './courseTopic.json';
import editClubRoleModal from './editClubRoleModal.json';
import editEventView from './editEventView.json';
import feed from './feed.json';
import general from './general.json';
import imageScreen from './imageScreen.json';
import inspirationCollection from './inspirationCollection.json';
import institutionTopic from './institutionTopic.json';
import inviteCodes from './inviteCodes.json';
import languageSelector from './languageSelector.json';
import membershipOffers from './membershipOffers.json';
import notifications from './notifications.json';
import onboarding from './onboarding.json';
import platform from './platform.json';
import productOffer from './productOffer.json';
import productOrder from './productOrder.json';
import profile from './profile.json';
import relatedCompanies from './relatedCompanies.json';
import SelectUserSlideUp from './SelectUserSlideUp.json';
import searchScreen from './searchScreen.json';
import settingsScreen from './settingsScreen.json';
import shell from './shell.json';
import showTicketScreen from './showTicketScreen.json';
import stripe from './stripe.json';
import subscription from './subscription.json';
import subscriptions from './subscriptions.json';
import ticket from './ticket.json';
import university from './university.json';
import updateAppScreen from './updateAppScreen.json';
import userMemberships from './userMemberships.json';
import userProfile from './userProfile.json';
import verification from './verification.json';
import wallet from './wallet.json';
import workExperienceInspirations from './workExperienceInspirations.json';
import zelClub from './zelClub.json';
import zelClubsCard from './zelClubsCard.json';
import zelClubTab from './zelClubTab.json';
import zelCoinsRating from './zelCoinsRating.json';
import zelElection from './zelElection.json';
import zelEvent from './zelEvent.json';
import zelEventCard from './zelEventCard.json';
import zelEventsCard from './zelEventsCard.json';
import zelEventTicketsListScren from './zelEventTicketsListScren.json';
import zelInspirations from './zelInspirations.json';
import zelMenu from './zelMenu.json';
import zelNow from './zelNow.json';
import zelProduct from './zelProduct.json';
import zelProfile from './zelProfile.json';
import zelSchool from './zelSchool.json';
import zelTicket from './zelTicket.json';
import zelTraitStudent from './zelTraitStudent.json';
import zelWallet from './zelWallet.json';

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
