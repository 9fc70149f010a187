/*
 * Shows an employer's logo card with its counters, the student's relation to it and a few facts.
 * Company data is read from the store, while following and interest come from useCompanyInterest,
 * whose result also goes to the menu. The buttons on the card only add to the relation; taking it
 * back is done in the menu, which the handle opens through a ref.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { HandleButton } from '#/components/buttons/HandleButton';
import { ZeltoraButton } from '#/components/buttons/ZeltoraButton';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { openLink } from '#/platform/pages/links';
import { secureAddress } from '../secureAddress';
import type { Id } from '../types';
import { useCompanyInterest } from '../useCompanyInterest';
import { CompanyMenu } from './CompanyMenu';
import { LogoCard } from './LogoCard';

/** Who the employer is, and how the student stands to it. */
export function CompanyProfileSection({ companyId }: { companyId: Id }) {
  const { t } = useTranslation();
  const menu = useRef<SlideUpHandle>(null);
  // Called once here and passed down, so that the card's buttons and the menu work on one and the
  // same state.
  const interest = useCompanyInterest(companyId);
  const company = useAppSelector((state) => state.company.list[companyId]);
  // The two counters fall back to 0 and are shown even then. The number of employees has no
  // fallback: missing or 0 makes Fact draw nothing, while 250 is shown as ~250.
  const { numberOfFollowers = 0, numberOfZelPosts = 0, numberOfEmployees, homepage } = company;

  // Following with interest shows just the line with the check mark. Following alone shows that
  // line and the interest button. Without following there is no line, and both buttons are shown.
  // The homepage is shown as stored, but the address that opens has gone through secureAddress
  // first.
  return (
    <LogoCard pictureUrl={company.pictureUrl} name={company.companyName}>
      <View style={styles.counters}>
        <Counter count={numberOfFollowers} label="zelFollowers" />
        <Counter count={numberOfZelPosts} label="zelPosts" />
      </View>
      {interest.following && (
        <View style={styles.relation}>
          <MaterialIcons name="check" size={22} color={color.monochrome} />
          <CustomText fontStyle="italic" style={styles.shrinks}>
            {t(
              interest.genuineInterest
                ? 'general.actions.followingAndShowingGenuineInterest'
                : 'general.actions.following',
            )}
          </CustomText>
        </View>
      )}
      {!(interest.following && interest.genuineInterest) && (
        <View style={styles.row}>
          {!interest.following && (
            <BasicButton
              buttonColor={color.azureBlue}
              textColor={color.white}
              text={t('general.actions.follow')}
              onPress={interest.follow}
            />
          )}
          <ZeltoraButton text={t('general.actions.showGenuineInterest')} onPress={interest.showInterest} />
        </View>
      )}
      <View>
        <Fact label={t('companyScreen.profile.employees')}>{numberOfEmployees && `~${numberOfEmployees}`}</Fact>
        <Fact label={t('companyScreen.profile.headquarters')}>{company.headquarters}</Fact>
        <Fact label={t('companyScreen.profile.founded')}>{company.founded}</Fact>
        <Fact label={t('companyScreen.profile.homepage')}>
          {homepage && (
            <CustomText
              accessibilityRole="link"
              color={color.azureBlue}
              onPress={() => openLink(secureAddress(homepage))}
            >
              {homepage}
            </CustomText>
          )}
        </Fact>
      </View>
      <HandleButton onPress={() => menu.current?.show()} style={styles.menu} />
      <CompanyMenu slideUpRef={menu} interest={interest} />
    </LogoCard>
  );
}

/**
 * The count is turned into a string so that 0 is drawn like any other number.
 */
const Counter = ({ count, label }: { count: number; label: string }) => (
  <View>
    <CustomText bold size="mega" textAlign="center" color={color.azureBlue}>
      {String(count)}
    </CustomText>
    <CustomText textAlign="center">{label}</CustomText>
  </View>
);

/** Left out where the employer has not told it. */
const Fact = ({ label, children }: { label: string; children: ReactNode }) =>
  children ? (
    <CustomText color={color.grayLight}>
      <CustomText>{`${label}: `}</CustomText>
      {children}
    </CustomText>
  ) : null;

/**
 * The menu handle is taken out of the layout and laid over the card's top right corner, so it
 * moves nothing else. Text in the relation row may shrink, which lets a long translation wrap
 * beside the icon instead of running out of the card; React Native doesn't shrink items by
 * default.
 */
const styles = StyleSheet.create({
  counters: { flexDirection: 'row', justifyContent: 'space-evenly' },
  relation: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 10 },
  shrinks: { flexShrink: 1 },
  menu: { position: 'absolute', top: 5, right: 5 },
});
