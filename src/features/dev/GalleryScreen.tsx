import { type ComponentType, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FilterButton } from '#/components/buttons/FilterButton';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { getLanguage, setLanguage } from '#/i18n';
import { ButtonsSection } from './sections/ButtonsSection';
import { CardsSection } from './sections/CardsSection';
import { EventsSection } from './sections/EventsSection';
import { FeedSection } from './sections/FeedSection';
import { FramesSection } from './sections/FramesSection';
import { IconsSection } from './sections/IconsSection';
import { InputsSection } from './sections/InputsSection';
import { ListsSection } from './sections/ListsSection';
import { PicturesSection } from './sections/PicturesSection';
import { ScreensSection } from './sections/ScreensSection';
import { ShopSection } from './sections/ShopSection';
import { TextsSection } from './sections/TextsSection';
import { TicketsSection } from './sections/TicketsSection';

/** A new part of the kit gets a section of its own, or a line in one of these. */
const SECTIONS: Record<string, ComponentType> = {
  texts: TextsSection,
  buttons: ButtonsSection,
  pictures: PicturesSection,
  cards: CardsSection,
  frames: FramesSection,
  inputs: InputsSection,
  lists: ListsSection,
  icons: IconsSection,
  feed: FeedSection,
  events: EventsSection,
  tickets: TicketsSection,
  shop: ShopSection,
  screens: ScreensSection,
};

const asked = new URLSearchParams(globalThis.location?.search).get('gallery') ?? '';

/** Every component of the kit in its states; ?gallery=icons opens it at the icons. */
export function GalleryScreen() {
  const [shown, setShown] = useState(asked in SECTIONS ? asked : 'texts');
  const Section = SECTIONS[shown];
  return (
    <View style={styles.screen}>
      <DefaultNavigationHeader
        topTitle="zeltora"
        bottomTitle="Kit"
        rightIsEdit
        onPressRight={() => setLanguage(getLanguage() === 'sv' ? 'en' : 'sv')}
      />
      <View>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.names}>
          {Object.keys(SECTIONS).map((name) => (
            <FilterButton key={name} text={name} active={name === shown} onPress={() => setShown(name)} />
          ))}
        </ScrollView>
      </View>
      <ScreenContainer scrollable bottomPadding={false}>
        <Section />
      </ScreenContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  names: { gap: 6, padding: 8 },
});
