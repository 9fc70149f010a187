import { type ReactNode, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BOTTOM_BAR_SPACE } from '#/components/containers/BottomBar';
import { FormFields } from '#/components/containers/FormFields';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { color } from '#/components/theme';
import type { SelectedMembershipOffer } from '#/core/navigation/routes';
import { ApplicationHeader } from './ApplicationHeader';
import { BecomeMemberStatusBar } from './BecomeMemberStatusBar';

interface Props {
  selectedMembershipOffers?: SelectedMembershipOffer[];
  title: string;
  info: string;
  isSaving?: boolean;
  /** Brings the form itself into sight at once, below a long application. */
  scrollToForm?: boolean;
  /** Lies over the bottom. */
  bar: ReactNode;
  children: ReactNode;
}

/** A step of an application that asks the student something. */
export function ApplicationForm({
  selectedMembershipOffers,
  title,
  info,
  isSaving,
  scrollToForm = false,
  bar,
  children,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  const scroller = useRef<ScrollView>(null);
  const scrollTo = (y: number) => setTimeout(() => scroller.current?.scrollTo({ y: y - 10 }), 100);
  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={false}>
      <BecomeMemberStatusBar step="APPLICATION" selectedMembershipOffers={selectedMembershipOffers} />
      <FormFields
        ref={scroller}
        isSaving={isSaving}
        style={[styles.page, { paddingBottom: BOTTOM_BAR_SPACE + bottom }]}
      >
        <ApplicationHeader
          selectedMembershipOffers={selectedMembershipOffers}
          title={title}
          info={info}
          onTitleLayout={({ nativeEvent }) => scrollToForm && scrollTo(nativeEvent.layout.y)}
        />
        <View style={styles.box}>{children}</View>
      </FormFields>
      {bar}
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  page: { gap: 10, paddingHorizontal: 10 },
  box: { gap: 10, padding: 10, borderRadius: 12, backgroundColor: color.white },
});
