import { useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { BasicSlideUp } from '#/components/sheets/BasicSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { color } from '#/components/theme';
import { UNIVERSITY_LIST } from '#/core/constants';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { FetchMerits } from '../components/FetchMerits';

/** Reads a student's merits by way of the chosen university. */
export function FetchMeritsWithStudentPortalScreen({ navigation }: ScreenProps<'FetchMeritsWithStudentPortal'>) {
  const { t } = useTranslation();
  const universities = useRef<SlideUpHandle>(null);
  const [name, setName] = useState('');
  useEffect(() => universities.current?.show(), []);
  const choose = (label: string) => {
    setName(label);
    universities.current?.hide();
  };

  return (
    <>
      {name ? <FetchMerits universityName={name} /> : null}
      <BasicSlideUp
        slideUpRef={universities}
        height={600}
        title={t('userProfile.zelCourses.updateZelCoursesModal.selectUniversity')}
        onClose={() => !name && navigation.goBack()}
      >
        <ScrollView>
          {UNIVERSITY_LIST.map(({ id, label }) => (
            <BasicButton
              key={id}
              text={label}
              buttonColor={color.whiteShade}
              onPress={() => choose(label)}
              style={{ margin: 5 }}
            />
          ))}
        </ScrollView>
      </BasicSlideUp>
    </>
  );
}
