import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BasicButtonSlideUp } from '#/components/sheets/BasicButtonSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { askBefore } from '#/core/askBefore';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { tellFailure } from '#/core/requests/tellFailure';
import { useTranslation } from '#/i18n';
import { UserActions } from '../../actions';
import { AddExperienceButton } from '../../components/AddExperienceButton';
import { SinglePortfolio } from '../../components/SinglePortfolio';
import type { WorkExperienceDTO } from '../../types';
import { EditExperienceModal } from './EditExperienceModal';

/** The own experiences, each to be changed or removed. */
export function EditPortfolioView({ paddingBottom }: { paddingBottom: number }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const experiences = useAppSelector((state) => state.user.current.workExperiences) ?? [];
  const menu = useRef<SlideUpHandle>(null);
  const [selected, setSelected] = useState<WorkExperienceDTO>();
  const [isEditing, setEditing] = useState(false);

  const edit = () => {
    menu.current?.hide();
    setEditing(true);
  };
  const remove = () => {
    if (!selected) return;
    menu.current?.hide();
    dispatch(UserActions.onDeleteExperienceRequest({ workExperienceId: selected.id }, tellFailure));
  };
  const askBeforeRemoving = () =>
    askBefore(
      t('userProfile.zelPortfolio.editExperience.confirmDeleteTitle'),
      t('userProfile.zelPortfolio.editExperience.confirmDeleteBody'),
      remove,
    );

  return (
    <>
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.list, { paddingBottom: 10 + paddingBottom }]}
      >
        <CustomText accessibilityRole="header" bold size="large">
          {t('userProfile.zelPortfolio.editExperience.handleZelPortfolio')}
        </CustomText>
        <AddExperienceButton />
        {experiences.map((experience) => (
          <SinglePortfolio
            key={experience.id}
            workExperience={experience}
            cardColor={color.white}
            onEdit={() => {
              setSelected(experience);
              menu.current?.show();
            }}
          />
        ))}
      </ScrollView>
      <BasicButtonSlideUp
        slideUpRef={menu}
        title={t('userProfile.zelPortfolio.editExperience.title')}
        buttons={[
          { text: t('general.actions.change'), onPress: edit },
          { type: 'delete', text: t('general.actions.remove'), onPress: askBeforeRemoving },
        ]}
      />
      <EditExperienceModal modalVisible={isEditing} closeModal={() => setEditing(false)} experience={selected} />
    </>
  );
}

const styles = StyleSheet.create({ list: { gap: 10, paddingTop: 10, paddingHorizontal: constant.SCREEN_PADDING } });
