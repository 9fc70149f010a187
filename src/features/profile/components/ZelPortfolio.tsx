/*
 * Lists the student's work experiences, the first few until expanded, with a text when there are
 * none. The own profile adds a button for editing in the header and one for adding an experience,
 * and the latter stays below the empty text too, so a first entry can be made from here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SeeMoreButton } from '#/components/buttons/SeeMoreButton';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { CustomText } from '#/components/text/CustomText';
import { useTranslation } from '#/i18n';
import type { SectionProps } from '../sections';
import { AddExperienceButton } from './AddExperienceButton';
import { EditSectionButton } from './EditSectionButton';
import { SinglePortfolio } from './SinglePortfolio';

/**
 * Decides both the cut and whether the button for more appears: three experiences are shown
 * without it, while four show three and the button.
 */
const FEW = 3;

/** What the student has done besides studying. */
export function ZelPortfolio({ isCurrentUser, userObject }: Omit<SectionProps, 'navigation'>) {
  const { t } = useTranslation();
  const [isExpanded, setExpanded] = useState(false);
  // A missing list is treated as an empty one, so the empty text covers both.
  const { workExperiences = [] } = userObject;
  return (
    <CardWithHeader
      type="zelPortfolio"
      coins={isCurrentUser}
      itemRight={isCurrentUser && <EditSectionButton type="zelPortfolio" />}
    >
      <View style={styles.column}>
        {workExperiences.length === 0 && (
          <CustomText size="gigantic" textAlign="center">
            {t('userProfile.zelPortfolio.emptyText')}
          </CustomText>
        )}
        {(isExpanded ? workExperiences : workExperiences.slice(0, FEW)).map((experience) => (
          <SinglePortfolio key={experience.id} workExperience={experience} />
        ))}
        {workExperiences.length > FEW && (
          <SeeMoreButton seeMore={isExpanded} onPress={() => setExpanded(!isExpanded)} />
        )}
        {isCurrentUser && <AddExperienceButton align="center" />}
      </View>
    </CardWithHeader>
  );
}

const styles = StyleSheet.create({ column: { gap: 10 } });
