import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { Card } from '#/components/cards/Card';
import { CustomText } from '#/components/text/CustomText';
import { constant } from '#/components/theme';

const LOGO_SIZE = 120;

interface Props {
  pictureUrl?: string | null;
  name?: string;
  children: ReactNode;
}

/** Who the page is about: a logo that stands out of the card, over the picture above it, and the name. */
export const LogoCard = ({ pictureUrl, name, children }: Props) => (
  <Card contentStyle={styles.column}>
    <AvatarWithBorder pictureUrl={pictureUrl} size={LOGO_SIZE} borderWidth={6} name={name} style={styles.logo} />
    <CustomText accessibilityRole="header" bold size="gigantic" textAlign="center">
      {name}
    </CustomText>
    {children}
  </Card>
);

const styles = StyleSheet.create({
  column: { gap: 10 },
  logo: { alignSelf: 'center', marginTop: -LOGO_SIZE / 2 - constant.CARD_PADDING },
});
