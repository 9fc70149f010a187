import Feather from '@expo/vector-icons/Feather';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { drawing } from './Drawing';
import { GoogleLogo } from './GoogleLogo';
import { glyphs } from './glyphs';
import { RoundZelDealsIcon } from './RoundZelDealsIcon';
import * as round from './roundIconsIndex';
import { ZelClubIcon } from './ZelClubIcon';
import { ZelDealIcon } from './ZelDealIcon';
import { ZelEmployerIcon } from './ZelEmployerIcon';
import { ZelEventIcon } from './ZelEventIcon';
import { ZelStudentIcon } from './ZelStudentIcon';

interface IconProps {
  size: number;
  color: string;
  style: StyleProp<ViewStyle>;
}

/** Glyphs that fill their whole box are drawn a little smaller, so that they look as large as the others. */
const INSET = 2;

const Boards = drawing(glyphs.pictures);

export const icons: Record<string, ComponentType<IconProps>> = {
  zelBoards: ({ size, color, style }) => <Boards size={size - INSET} color={color} style={[{ margin: 1 }, style]} />,
  zelCourses: (props) => <MaterialIcons name="school" {...props} />,
  zelPortfolio: (props) => <MaterialIcons name="folder-shared" {...props} />,
  zelHobbies: drawing(glyphs.palette),
  zelTraits: (props) => <MaterialIcons name="tag-faces" {...props} />,
  zelQuestions: (props) => <MaterialIcons name="question-answer" {...props} size={props.size - INSET} />,
  zelRating: (props) => <MaterialIcons name="star" {...props} />,
  zelBuddies: (props) => <MaterialIcons name="person" {...props} />,
  zelClubs: ZelClubIcon,
  zelEvents: ZelEventIcon,
  zelProducts: (props) => <Feather name="shopping-bag" {...props} size={props.size - INSET} />,
  zelShop: (props) => <Feather name="shopping-bag" {...props} size={props.size - INSET} />,
  zelEmployer: ZelEmployerIcon,
  zelStudent: ZelStudentIcon,
  'zelBoards-round': round.RoundZelBoardsIcon,
  'zelEvent-round': round.RoundZelEventIcon,
  'zelClubs-round': round.RoundZelClubIcon,
  'zelQuestions-round': round.RoundZelQuestionsIcon,
  'zelPosts-round': round.RoundZelPostsIcon,
  'zelNow-round': round.RoundZelNowIcon,
  'zelInspirations-round': round.RoundZelInspirationsIcon,
  'zelBuddies-round': round.RoundZelBuddiesIcon,
  'zelCoins-round': round.RoundZelCoinsIcon,
  'zelEmployers-round': round.RoundZelEmployersIcon,
  'zelRatings-round': round.RoundZelRatingsIcon,
  'zelInvites-round': round.RoundZelInvitesIcon,
  'zelTraits-round': round.RoundZelTraitsIcon,
  googleLogo: ({ size, style }) => <GoogleLogo size={size} style={style} />,
  zelElection: (props) => <MaterialCommunityIcons name="card-account-details" {...props} />,
  zelCandidates: (props) => <MaterialIcons name="person" {...props} />,
  zelDeal: ZelDealIcon,
  'zelDeals-round': RoundZelDealsIcon,
  'happy-shopping-cart': drawing(glyphs.happyCart),
  'credit-card': drawing(glyphs.creditCard),
  'exclamation-mark': drawing(glyphs.warning),
  'verified-outline': drawing(glyphs.sealOutline),
  'verified-not': drawing(glyphs.sealCross),
  'verified-filled': drawing(glyphs.sealCheck),
  'verified-alumni': drawing(glyphs.sealCap),
  'student-offer': drawing(glyphs.offer),
  'student-community': drawing(glyphs.community),
  'student-studies': drawing(glyphs.book),
  employer: drawing(glyphs.briefcase),
};

interface Props extends Partial<IconProps> {
  /** A key of the table above; a name that it does not hold, such as a card type without an icon, draws nothing. */
  name?: string;
}

export function CustomIcon({ name = '', size = 25, color = 'red', style = {} }: Props) {
  if (!Object.hasOwn(icons, name)) return null;
  const Icon = icons[name];
  return <Icon size={size} color={color} style={style} />;
}
