import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { SeeMoreButton } from '#/components/buttons/SeeMoreButton';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import type { SectionProps } from '../sections';
import { EditSectionButton } from './EditSectionButton';
import { SinglePortfolio } from './SinglePortfolio';

const FEW = 3;

/** What the student has done besides studying. */
export function ZelPortfolio({ isCurrentUser, userObject, navigation }: SectionProps) {
  const { t } = useTranslation();
  const [isExpanded, setExpanded] = useState(false);
  const { fullName, workExperiences = [] } = userObject;
  const edit = () => navigation.push('EditProfile', { type: 'zelPortfolio', name: fullName });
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
        {isCurrentUser && (
          <BasicButton
            style={styles.add}
            buttonColor={color.azureBlue}
            textColor={color.white}
            text={t('userProfile.zelPortfolio.addExperience')}
            icon={<MaterialIcons name="add" size={22} color={color.white} />}
            onPress={edit}
          />
        )}
      </View>
    </CardWithHeader>
  );
}

const styles = StyleSheet.create({ column: { gap: 10 }, add: { alignSelf: 'center' } });
