/*
 * Turns one string into text with tappable parts. findLinks cuts it into runs, and those with a
 * kind become nested Text elements that call open when pressed. Mail and phone links go through
 * openLink, web links to a screen if ownPage recognises them and else to openUrl, and mentions to
 * a user or a company.
 */
import { Text, type TextProps } from 'react-native';
import { color } from '#/components/theme';
import { navigateToUser } from '#/core/navigation/navigateTo';
import { useAppNavigation } from '#/core/navigation/routes';
import { openLink } from '#/platform/pages/links';
import { settings } from '#/platform/settings';
import { findLinks, ownPage, type Run, readMention } from './findLinks';

interface Props extends Pick<TextProps, 'style' | 'numberOfLines' | 'selectable' | 'onLayout' | 'testID'> {
  text: string;
  phoneLink?: boolean;
  isLight: boolean;
  openUrl?: (url: string) => void;
}

export function LinkedText({ text, phoneLink = false, isLight, openUrl, ...textProps }: Props) {
  const navigation = useAppNavigation();

  const open = ({ text: link, kind }: Run) => {
    if (kind === 'email') return openLink(`mailto:${link}`);
    // Strips spaces, dots, hyphens and parentheses but keeps a plus: "070-123 45 67" becomes
    // tel:0701234567.
    if (kind === 'phone') return openLink(`tel:${link.replace(/[\s().-]/g, '')}`);
    if (kind === 'web') {
      const page = ownPage(link, settings.webHost);
      if (page?.screen === 'SingleZelEvent') navigation.push('SingleZelEvent', { zelEventId: page.id });
      else if (page) navigation.push('ZelClub', { zelClubId: page.id });
      else openUrl?.(link);
      return;
    }
    // Only mentions are left here. The run still holds the whole markup with the id, though the
    // reader sees just @ and the name.
    const { kind: userKind, id, name } = readMention(link);
    if (userKind === 'company') navigation.push('Company', { companyId: id, name });
    else navigateToUser({ userType: 'STUDENT', id, fullName: name });
  };

  return (
    <Text {...textProps}>
      {findLinks(text, phoneLink).map((run, index) =>
        run.kind ? (
          <Text
            key={index}
            accessibilityRole="link"
            style={{ color: isLight ? color.white : color.azureBlue, textDecorationLine: 'underline' }}
            onPress={() => void open(run)}
          >
            {run.kind === 'mention' ? run.text.replace(/@\[(.*?)\]\(.*$/s, '@$1') : run.text}
          </Text>
        ) : (
          run.text
        ),
      )}
    </Text>
  );
}
