import { CustomTextLight } from '#/components/spare/CustomTextLight';
import { OnBoardHeader } from '#/components/spare/OnBoardHeader';
import { CustomText } from '#/components/text/CustomText';
import { ReadMoreText } from '#/components/text/ReadMoreText';
import { ZeltoraText } from '#/components/text/ZeltoraText';
import { brandFont, CUSTOM_TEXT_SIZES, color, type TextSize } from '#/components/theme';
import { RenderCourseDescription } from '#/features/education/spare/RenderCourseDescription';
import { Shelf } from './Shelf';

const LONG =
  'Välkommen till höstens sångkväll på nationen! Vi bjuder på ärtsoppa, pannkakor och ljummen punsch medan spexkören övar. @[Åsa Öberg](user:12) tar emot vid dörren från klockan sju, och den som vill får prova en egen vers.';
const LINKED =
  'Fråga @[Mårten Ek](user:2) på marten@student.example eller 070-123 45 67, läs mer på www.example.se/fest?dag=5';
const HTML =
  '<h3>Om kursen</h3><p>Du lär dig att <b>rita kartor</b> för hand.</p><ul><li>Kompass</li><li>Höjdkurvor</li></ul><p>Läs <a href="https://www.example.com">mer</a>.</p>';
const HIGH = 'ÅÄÖ Åre Älvsbyn Örebro Östersund '.repeat(4);

export function TextsSection() {
  return (
    <>
      <Shelf title="CustomText, by size" column>
        {(Object.keys(CUSTOM_TEXT_SIZES) as TextSize[]).map((size) => (
          <CustomText key={size} size={size}>
            {`Åka skidor i Åre (${size})`}
          </CustomText>
        ))}
        <CustomText bold>Bold</CustomText>
        <CustomText fontStyle="italic">Italic</CustomText>
        <CustomTextLight>CustomTextLight</CustomTextLight>
      </Shelf>
      <Shelf title="Clamped, and to be pressed" column>
        <CustomText numberOfLines={1}>{HIGH}</CustomText>
        <CustomText numberOfLines={2}>{HIGH}</CustomText>
        <CustomText numberOfLines={1} onPress={() => {}}>
          {HIGH}
        </CustomText>
        <CustomText numberOfLines={2} size="large" onPress={() => {}}>
          {HIGH}
        </CustomText>
        <CustomText>
          {'Läs '}
          <CustomText accessibilityRole="link" onPress={() => {}} style={{ textDecorationLine: 'underline' }}>
            villkoren för medlemskap i studentföreningen
          </CustomText>
          {' innan du går vidare.'}
        </CustomText>
      </Shelf>
      <Shelf title="With links" column>
        <CustomText autoLink phoneLink>
          {LINKED}
        </CustomText>
      </Shelf>
      <Shelf title="With links, on dark" column dark>
        <CustomText autoLink phoneLink phoneLinkColor="light" color={color.slateLight}>
          {LINKED}
        </CustomText>
      </Shelf>
      <Shelf title="ReadMoreText, long and short" column>
        <ReadMoreText numberOfLines={2} autoLink>
          {LONG}
        </ReadMoreText>
        <ReadMoreText numberOfLines={2}>Ryms på en rad</ReadMoreText>
        <ReadMoreText numberOfLines={1}>Ryms på en rad 🎉 🥳</ReadMoreText>
      </Shelf>
      <Shelf title="RenderCourseDescription, long and short" column>
        <RenderCourseDescription source={HTML} />
        <RenderCourseDescription source="<p>Ryms på en <b>rad</b></p>" />
      </Shelf>
      <Shelf title="ZeltoraText, in the brand face and plain" column>
        <ZeltoraText size="ultra" fontFamily={brandFont}>
          zeltora
        </ZeltoraText>
        <ZeltoraText size="huge" fontWeight="bold">
          zelProfile
        </ZeltoraText>
        <OnBoardHeader text="Välkommen" />
      </Shelf>
    </>
  );
}
