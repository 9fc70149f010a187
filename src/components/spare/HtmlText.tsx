import { color } from '#/components/theme';
import { openLink } from '#/platform/pages/links';
import { CustomText } from '../text/CustomText';
import { htmlRuns } from './htmlRuns';

/** Formatted text that comes as HTML. */
export const HtmlText = ({ html }: { html: string }) => (
  <CustomText>
    {htmlRuns(html).map(({ text, href, ...look }, index) =>
      href ? (
        <CustomText
          key={index}
          {...look}
          accessibilityRole="link"
          color={color.azureBlue}
          onPress={() => openLink(href)}
        >
          {text}
        </CustomText>
      ) : (
        <CustomText key={index} {...look}>
          {text}
        </CustomText>
      ),
    )}
  </CustomText>
);
