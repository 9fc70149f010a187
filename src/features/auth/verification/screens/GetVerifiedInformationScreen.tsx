import { useRef } from 'react';
import { View } from 'react-native';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { color } from '#/components/theme';
import type { ScreenProps } from '#/core/navigation/routes';
import { GetVerifiedSlideUp } from '../components/GetVerifiedSlideUp';
import { VerificationBenefits } from '../components/VerificationBenefits';

/** What a verification gives, for students whom a notification sends here. */
export function GetVerifiedInformationScreen({ navigation }: ScreenProps<'GetVerifiedInformation'>) {
  const verification = useRef<SlideUpHandle>(null);
  return (
    <View style={{ flex: 1, backgroundColor: color.white }}>
      <VerificationBenefits
        triggeringFeature="PROFILE"
        onGetVerified={() => verification.current?.present()}
        onClose={navigation.goBack}
      />
      <GetVerifiedSlideUp slideUpRef={verification} />
    </View>
  );
}
