/*
 * Offers following and genuine interest in a sheet of buttons, each worded and wired by the
 * present state: what is on can be turned off, and the other way round. The state and its changes
 * come from the parent's useCompanyInterest, so the sheet and the section that opens it show the
 * same thing.
 */
import type { RefObject } from 'react';
import { BasicButtonSlideUp } from '#/components/sheets/BasicButtonSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { useTranslation } from '#/i18n';
import type { useCompanyInterest } from '../useCompanyInterest';

interface Props {
  slideUpRef: RefObject<SlideUpHandle | null>;
  /**
   * Taken from the hook's return type, so a change to the hook shows up here as a type error.
   */
  interest: ReturnType<typeof useCompanyInterest>;
}

/** All that a student can do about an employer. */
export function CompanyMenu({ slideUpRef, interest }: Props) {
  const { t } = useTranslation();
  // Makes a press handler that carries out the change and then hides the sheet. It doesn't wait
  // for an answer; the buttons follow the store.
  const thenClose = (change: () => void) => () => {
    change();
    slideUpRef.current?.hide();
  };
  return (
    <BasicButtonSlideUp
      slideUpRef={slideUpRef}
      title={t('companyScreen.profile.manageCompany')}
      buttons={[
        interest.following
          ? { type: 'delete', text: t('general.actions.unfollow'), onPress: thenClose(interest.unfollow) }
          : { type: 'add', text: t('general.actions.follow'), onPress: thenClose(interest.follow) },
        interest.genuineInterest
          ? {
              type: 'delete',
              text: t('general.actions.stopShowGenuineInterest'),
              onPress: thenClose(interest.stopShowingInterest),
            }
          : {
              type: 'zeltora',
              text: t('general.actions.showGenuineInterest'),
              onPress: thenClose(interest.showInterest),
            },
        { type: 'cancel', text: t('general.actions.cancel'), onPress: () => slideUpRef.current?.hide() },
      ]}
    />
  );
}
