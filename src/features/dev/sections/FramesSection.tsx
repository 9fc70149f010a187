import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { ActionButtonBar } from '#/components/buttons/ActionButtonBar';
import { BasicButton } from '#/components/buttons/BasicButton';
import { SubmitButtonBar } from '#/components/buttons/SubmitButtonBar';
import { CustomModal } from '#/components/containers/CustomModal';
import { FormModal } from '#/components/containers/FormModal';
import { TopTabView } from '#/components/containers/TopTabView';
import { AnimatedDefaultNavigationHeader } from '#/components/headers/AnimatedDefaultNavigationHeader';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { CountBadge } from '#/components/status/CountBadge';
import { LoadingDots } from '#/components/status/LoadingDots';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { emitter } from '#/core/emitter';
import { Shelf } from './Shelf';

const LONG = 'Samhällsvetarnas studentförening i Göteborg';
const light = new Animated.Value(0);
const faint = new Animated.Value(0.4);
const solid = new Animated.Value(1);
const routes = [
  { key: 'clubs', title: 'zelClubs' },
  { key: 'events', title: 'zelEvents' },
];

export function FramesSection() {
  const [modal, setModal] = useState<'plain' | 'brand' | 'form' | 'dark form' | null>(null);
  const [index, setIndex] = useState(0);
  const close = () => setModal(null);
  const alert = () =>
    emitter.emit('dropdownAlert', { action: 'show', title: 'Ej ansluten', message: 'Har du internet?' });
  return (
    <>
      <Shelf title="DefaultNavigationHeader" column>
        <DefaultNavigationHeader leftIsClose topTitle="Redigera" bottomTitle={LONG} rightIsEdit />
        <DefaultNavigationHeader leftIsBack bottomTitle="Bara en rad" bottomBorder={false} />
      </Shelf>
      <Shelf title="DefaultNavigationHeader, dark" column dark>
        <DefaultNavigationHeader darkMode leftIsClose topTitle="Redigera" bottomTitle="Profil" rightIsEdit />
      </Shelf>
      <Shelf title="AnimatedDefaultNavigationHeader, at its start and its end" column dark>
        <AnimatedDefaultNavigationHeader opacity={light} touchOpacity={faint} bottomTitle={LONG} />
        <AnimatedDefaultNavigationHeader opacity={solid} touchOpacity={solid} bottomTitle={LONG} />
      </Shelf>
      <Shelf title="Waiting and counting">
        <LoadingDots />
        <ActivityIndicator size="large" />
        <CountBadge count={3} />
        <CountBadge count={120} />
      </Shelf>
      <Shelf title="Over the screen">
        <BasicButton text="CustomModal" onPress={() => setModal('plain')} />
        <BasicButton text="Brand" onPress={() => setModal('brand')} />
        <BasicButton text="FormModal" onPress={() => setModal('form')} />
        <BasicButton text="FormModal, dark" onPress={() => setModal('dark form')} />
        <BasicButton text="CustomAlert" onPress={alert} />
      </Shelf>
      <View style={styles.tabs}>
        <TopTabView
          showBarIcon
          tabWidth={WINDOW_WIDTH / 2 - constant.SCREEN_PADDING}
          navigationState={{ index, routes }}
          onIndexChange={setIndex}
          renderScene={({ route }) => <CustomText style={styles.scene}>{route.title}</CustomText>}
        />
      </View>
      <View style={styles.bar}>
        <SubmitButtonBar onSubmit={() => {}} />
      </View>
      <View style={styles.actionBar}>
        <ActionButtonBar buttonText="Köp biljett" textAbove="Du betalar i nästa steg" onPress={() => {}} />
      </View>
      <FormModal
        visible={modal === 'form' || modal === 'dark form'}
        darkMode={modal === 'dark form'}
        topTitle="Redigera"
        title={LONG}
        onSubmit={close}
        onClose={close}
      >
        {['Namn', 'Beskrivning'].map((header) => (
          <CustomTextInput key={header} header={header} darkMode={modal === 'dark form'} />
        ))}
      </FormModal>
      <CustomModal
        visible={modal === 'plain' || modal === 'brand'}
        zeltoraBackground={modal === 'brand'}
        onClose={close}
      >
        <DefaultNavigationHeader darkMode leftIsClose onPressLeft={close} bottomTitle="CustomModal" />
        <CustomText color={color.white} style={styles.scene}>
          Innehåll
        </CustomText>
      </CustomModal>
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { height: 120, marginVertical: 5 },
  scene: { padding: 15 },
  bar: { height: 75 },
  actionBar: { height: 125 },
});
