/*
 * Draws the coins, name, verification mark, institution and counters of a student, followed by
 * their own info or a button for becoming buddies. `isCurrentUser` decides where the picture count
 * comes from, which sheet the mark opens and what stands at the bottom. The coins modal is opened
 * by state, while the two verification sheets are opened through refs.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ZelCoinsIcon } from '#/components/icons/ZelCoinsIcon';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { GetVerifiedSlideUp } from '#/features/auth/verification/components/GetVerifiedSlideUp';
import { SeeVerificationSlideUp } from '#/features/auth/verification/components/SeeVerificationSlideUp';
import { StatusIcon } from '#/features/auth/verification/components/StatusIcon';
import { verificationStatus } from '#/features/auth/verification/verificationStatus';
import { useTranslation } from '#/i18n';
import type { SectionProps } from '../sections';
import type { BoardRecord } from '../types';
import { BuddyButton } from './BuddyButton';
import { CurrentUserInfo } from './CurrentUserInfo';
import { ZelCoinsModal } from './ZelCoinsModal';

interface Props extends SectionProps {
  /**
   * Called when the boards' counter is pressed. The boards are drawn by another component, so the
   * scrolling is left to the parent.
   */
  scrollToBoards: () => void;
}

/** Of the own boards, which may have changed since the record was read. */
const countPictures = (boards: BoardRecord[]) =>
  boards.reduce((sum, { inspirations = [] }) => sum + inspirations.length, 0);

/** The card under the picture: who the student is, and how one stands to them. */
export function ZelProfile({ isCurrentUser, userObject, navigation, scrollToBoards }: Props) {
  const { t } = useTranslation();
  const [explainsCoins, setExplainsCoins] = useState(false);
  // Its sheet is mounted on every profile, as it has two ways in: the mark on the own profile, and
  // the buddy button on another student's.
  const getVerified = useRef<SlideUpHandle>(null);
  // Its sheet is mounted only for another student. On the own profile this ref stays null, so the
  // mark must go to `getVerified` there.
  const seeVerification = useRef<SlideUpHandle>(null);
  // The defaults let a record with gaps be drawn: the counters then show 0, and the buddies'
  // counter cannot be pressed at 0.
  const { id = 0, fullName, numberOfBuddies = 0, inspirationCollections = [] } = userObject;
  // Another student's boards may be bare ids, as `ZelBoards` shows, with no pictures to count, so
  // their total is read from the record and shown as 0 if missing. Own boards are counted one by
  // one: three boards with 3, 2 and no pictures give 5, shown as "3 (5)".
  const pictures = isCurrentUser
    ? countPictures(inspirationCollections as BoardRecord[])
    : userObject.numberOfInspirations;
  // The route gets null in place of an id for the current user's own buddies.
  const openBuddies = () =>
    navigation.push('BuddyList', { name: fullName, studentId: isCurrentUser ? null : userObject.studentId });

  return (
    <View style={styles.card}>
      <Pressable accessibilityRole="button" style={styles.row} onPress={() => setExplainsCoins(true)}>
        <CustomText bold size="huge">
          {String(userObject.zelCoins ?? 0)}
        </CustomText>
        <CustomText bold color={color.grayLight}>
          {' zelCoins '}
        </CustomText>
        <ZelCoinsIcon size={28} />
      </Pressable>
      <View style={styles.row}>
        <CustomText bold size="gigantic" textAlign="center" style={styles.name}>
          {fullName}
        </CustomText>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('userProfile.verificationStatus')}
          onPress={() => (isCurrentUser ? getVerified : seeVerification).current?.present()}
          style={({ pressed }) => [styles.mark, pressed && { backgroundColor: color.slateLight }]}
        >
          <StatusIcon status={verificationStatus(userObject.studentStatus)} size={24} />
        </Pressable>
      </View>
      <CustomText color={color.grayLight}>{userObject.primaryInstitution?.institutionName}</CustomText>
      <View style={styles.counters}>
        <Pressable
          accessibilityRole="button"
          disabled={numberOfBuddies === 0}
          style={styles.counter}
          onPress={openBuddies}
        >
          <CustomText bold size="mega" color={color.azureBlue}>
            {String(numberOfBuddies)}
          </CustomText>
          <CustomText>zelBuddies</CustomText>
        </Pressable>
        <Pressable accessibilityRole="button" style={styles.counter} onPress={scrollToBoards}>
          <CustomText bold size="mega" color={color.azureBlue}>
            {`${inspirationCollections.length} `}
            <CustomText size="medium" color={color.azureBlue}>{`(${pictures ?? 0})`}</CustomText>
          </CustomText>
          <CustomText>
            zelBoards<CustomText size="medium">(pics)</CustomText>
          </CustomText>
        </Pressable>
      </View>
      {isCurrentUser ? (
        <CurrentUserInfo userObject={userObject} navigation={navigation} />
      ) : (
        <BuddyButton
          buddyRelation={userObject.buddyRelation}
          studentId={id}
          style={styles.buddy}
          onGetVerified={() => getVerified.current?.present()}
        />
      )}
      <ZelCoinsModal visible={explainsCoins} closeModal={() => setExplainsCoins(false)} />
      <GetVerifiedSlideUp slideUpRef={getVerified} triggeringFeature="PROFILE" />
      {!isCurrentUser && <SeeVerificationSlideUp slideUpRef={seeVerification} userId={id} />}
    </View>
  );
}

/**
 * `mark` is a circle, 32 wide with a radius of 16, so its pressed background is round and leaves 4
 * on each side of the icon of 24. `name` may shrink, which keeps the mark in the row beside a long
 * name. The card is rounded at its lower corners only.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: constant.CARD_PADDING,
    paddingBottom: constant.CARD_PADDING,
    marginBottom: 10,
    backgroundColor: color.white,
    borderBottomLeftRadius: constant.CARD_BORDER_RADIUS,
    borderBottomRightRadius: constant.CARD_BORDER_RADIUS,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  name: { letterSpacing: 0.7, flexShrink: 1 },
  mark: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  counters: { flexDirection: 'row', alignSelf: 'stretch', justifyContent: 'space-evenly', marginVertical: 8 },
  counter: { alignItems: 'center' },
  buddy: { marginBottom: 15 },
});
