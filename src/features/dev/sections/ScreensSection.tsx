import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { BasicButton } from '#/components/buttons/BasicButton';
import { UpdateCoursesModal } from '#/features/auth/spare/UpdateCoursesModal';
import { Shelf } from './Shelf';

/** Screens to which nothing leads. They show most to somebody who is just signing up. */
export function ScreensSection() {
  const navigation = useNavigation<{ navigate: (screen: string) => void }>();
  const [updating, setUpdating] = useState(false);
  return (
    <>
      <Shelf title="To come back, load the page again">
        <BasicButton text="SelectZelClubs" onPress={() => navigation.navigate('SelectZelClubs')} />
        <BasicButton text="AddInspiration" onPress={() => navigation.navigate('AddInspiration')} />
      </Shelf>
      <Shelf title="Over the screen">
        <BasicButton text="UpdateCoursesModal" onPress={() => setUpdating(true)} />
      </Shelf>
      <UpdateCoursesModal modalVisible={updating} closeModal={() => setUpdating(false)} />
    </>
  );
}
