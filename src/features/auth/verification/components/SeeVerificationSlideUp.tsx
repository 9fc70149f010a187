import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CentredPage } from '#/components/containers/CentredPage';
import { NavigationHeader } from '#/components/sheets/NavigationHeader';
import { Sheet } from '#/components/sheets/Sheet';
import { SheetDisc } from '#/components/sheets/SheetDisc';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { verificationStatus } from '../verificationStatus';
import { StatusIcon } from './StatusIcon';

const OWN_TEXT = {
  student: 'verification.youAreVerifiedStudent',
  alumni: 'verification.youAreVerifiedAlumni',
  none: 'verification.youAreNotVerifiedTitle',
} as const;

const TEXT_OF_OTHERS = {
  student: 'verification.userIsVerifiedStudent',
  alumni: 'verification.userIsVerifiedAlumni',
  none: 'verification.userIsNotVerified',
} as const;

interface Props {
  slideUpRef: Ref<SlideUpHandle>;
  userId: number;
}

/** Says whether somebody is a verified student, a verified alumnus or neither. */
export function SeeVerificationSlideUp({ slideUpRef, userId }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const isOwn = useAppSelector((state) => state.user.current.id === userId);
  const student = useAppSelector((state) => (isOwn ? state.user.current : state.user.items[userId]));
  const status = verificationStatus(student?.studentStatus);
  const text = isOwn ? t(OWN_TEXT[status]) : t(TEXT_OF_OTHERS[status], { name: student?.firstName ?? '' });
  return (
    <Sheet slideUpRef={slideUpRef} height={0.45 * WINDOW_HEIGHT} label={text}>
      <SheetDisc bottom={bottom + 15} />
      <NavigationHeader />
      <CentredPage style={styles.content}>
        <StatusIcon status={status} />
        <CustomText bold figmaSize={24} textAlign="center">
          {text}
        </CustomText>
      </CentredPage>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { justifyContent: 'flex-start', paddingTop: 0 },
});
