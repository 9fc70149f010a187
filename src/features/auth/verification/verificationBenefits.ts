import type { ComponentType } from 'react';
import { CommunityScene } from '#/components/icons/illustrations/CommunityScene';
import { OffersScene } from '#/components/icons/illustrations/OffersScene';
import { OfficesScene } from '#/components/icons/illustrations/OfficesScene';
import type { SceneProps } from '#/components/icons/illustrations/Scene';
import { StudiesScene } from '#/components/icons/illustrations/StudiesScene';
import type { TextKey } from '#/i18n';
import type { VerificationStatus } from './verificationStatus';

/** The feature that asked the student to get verified; it decides what the sheet shows first. */
export type TriggeringFeature = 'RATING' | 'ZEL_DEAL' | 'PROFILE' | 'BUDDY';

export interface VerificationBenefit {
  status: VerificationStatus | 'offered';
  title: TextKey;
  icon?: string;
  imageTitle?: TextKey;
  imageSubtitle?: TextKey;
  image?: ComponentType<SceneProps>;
}

const notVerified = (imageSubtitle: TextKey): VerificationBenefit => ({
  status: 'none',
  title: 'verification.youAreNotVerifiedTitle',
  imageSubtitle,
});

const access = (benefit: Omit<VerificationBenefit, 'status' | 'title'>): VerificationBenefit => ({
  status: 'offered',
  title: 'verification.byVerifyingYouGet',
  ...benefit,
});

const toBuy = notVerified('verification.getVerifiedToBuy');
const toBuddy = notVerified('verification.getVerifiedToBuddy');

const offers = access({
  icon: 'student-offer',
  imageTitle: 'verification.yourOffersTitle',
  imageSubtitle: 'verification.yourOffersSubtitle',
  image: OffersScene,
});
const community = access({
  icon: 'student-community',
  imageTitle: 'verification.yourCommunityTitle',
  imageSubtitle: 'verification.yourCommunitySubtitle',
  image: CommunityScene,
});
const studies = access({
  icon: 'student-studies',
  imageTitle: 'verification.yourStudiesTitle',
  imageSubtitle: 'verification.yourStudiesSubtitle',
  image: StudiesScene,
});
const employer = access({
  icon: 'employer',
  imageTitle: 'verification.yourEmployerTitle',
  imageSubtitle: 'verification.yourEmployerSubtitle',
  image: OfficesScene,
});

export const VERIFICATION_BENEFITS: Record<TriggeringFeature, VerificationBenefit[]> = {
  RATING: [studies, community, employer, offers],
  ZEL_DEAL: [toBuy, offers, employer, community, studies],
  PROFILE: [toBuy, community, studies, employer, offers],
  BUDDY: [toBuddy, community, employer, studies, offers],
};
