import { useNavigation } from '@react-navigation/native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { Shelf } from './Shelf';

/** Screens to which nothing leads. They show most to somebody who is just signing up. */
export function ScreensSection() {
  const navigation = useNavigation<{ navigate: (screen: string) => void }>();
  return (
    <Shelf title="To come back, load the page again">
      <BasicButton text="SelectZelClubs" onPress={() => navigation.navigate('SelectZelClubs')} />
      <BasicButton text="AddInspiration" onPress={() => navigation.navigate('AddInspiration')} />
    </Shelf>
  );
}
