/*
 * Draws a card with a gradient header, the faces of both students across its lower edge and a
 * picker for traits beneath. The own face comes from the store, the other from the props. The card
 * keeps no state: `isSaving` and `onSave` go straight through to the picker, so whoever renders
 * the card does the saving.
 */
import { StyleSheet, View } from 'react-native';
import { AvatarList } from '#/components/avatars/AvatarList';
import { Card } from '#/components/cards/Card';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import type { ShownStudent } from '../sections';
import { TraitPicker } from './TraitPicker';

interface Props {
  userObject: ShownStudent;
  isSaving: boolean;
  onSave: (ids: number[]) => void;
}

/** Invites a buddy to say what the other is like. */
export function GiveTraitsCard({ userObject, isSaving, onSave }: Props) {
  const { t } = useTranslation();
  const current = useAppSelector((state) => state.user.current);
  // Cuts either record down to what an avatar needs; a missing id becomes 0.
  const face = ({ id = 0, fullName, pictureUrl }: ShownStudent) => ({ id, fullName, pictureUrl });
  return (
    <Card
      headerComponent={
        <ZeltoraGradientWrapper style={styles.header}>
          <CustomText size="gigantic" color={color.white} textAlign="center">
            {t('userProfile.zelTraits.giveTraits.title')}
          </CustomText>
        </ZeltoraGradientWrapper>
      }
    >
      <View style={styles.avatars}>
        <AvatarList data={[face(current), face(userObject)]} avatarSize={110} borderWidth={5} navigateOnPress={false} />
      </View>
      <TraitPicker isSaving={isSaving} onSave={onSave} />
    </Card>
  );
}

/**
 * The faces are 110 high and drawn 75 upwards, so the header leaves 85 free below its title.
 * Change these numbers together, or the faces cover the text.
 */
const styles = StyleSheet.create({
  header: {
    minHeight: 150,
    padding: 20,
    // The faces lie over it.
    paddingBottom: 85,
    alignItems: 'center',
    borderTopLeftRadius: constant.CARD_BORDER_RADIUS,
    borderTopRightRadius: constant.CARD_BORDER_RADIUS,
  },
  avatars: { marginTop: -75, marginBottom: 15 },
});
