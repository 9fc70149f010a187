/*
 * Lets the student pick from one to four hobbies and sends them. The list comes from the store and
 * is requested only when missing there, while the picks live in this screen until they are sent.
 * One array of ids drives the numbers on the tiles, the limit and the request. Success leads on to
 * the next step; a failure is told and the picks remain.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { CommunityScene } from '#/components/icons/illustrations/CommunityScene';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useLeadOn } from '#/core/navigation/useLeave';
import { tellFailureAs } from '#/core/requests/tellFailure';
import { useLoad } from '#/core/useLoad';
import { useSend } from '#/core/useSend';
import { MetadataActions, UserActions } from '#/features/profile/actions';
import { RichText, useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { BrandText } from '../components/BrandText';
import { HobbyTile } from '../components/HobbyTile';
import { OnboardingActionButtonBar, useActionBarHeight } from '../components/OnboardingActionButtonBar';
import { OnboardingBackground } from '../components/OnboardingBackground';
import { StepIndicator } from '../components/StepIndicator';
import { pushNextStep } from '../pushNextStep';
import { useFirstName } from '../useFirstName';
import { useStartOver } from '../useStartOver';

const MOST_HOBBIES = 4;

export function SelectHobbiesScreen() {
  const { t } = useTranslation();
  const barHeight = useActionBarHeight();
  const name = useFirstName();
  const hobbies = useAppSelector((state) => state.metadata.hobbies?.list ?? NONE);
  // Ids in the order of picking. A tile shows its index plus one, so the first pick has place 1
  // and one that isn't picked has 0; taking a pick away moves the later ones up.
  const [picked, setPicked] = useState<number[]>([]);
  const [isOverLimit, setOverLimit] = useState(false);
  // Without a key there is nothing to load, which is the case once the store has hobbies.
  const { state, load } = useLoad(hobbies.length === 0 ? 'hobbies' : null, (cb) =>
    MetadataActions.onGetHobbiesRequest({}, cb),
  );
  const [send, busy] = useSend(UserActions.onUpdateHobbiesRequest);
  // Stepping back is told of the sending too, as it would otherwise know nothing of a request
  // under way.
  const startOver = useStartOver(busy);
  const leadOn = useLeadOn();

  // Adds or removes one pick. With 3, 7, 9 and 12 picked, pressing 5 changes nothing but turns the
  // subtitle red; pressing 7 then leaves 3, 9 and 12 and takes the red away.
  const toggle = (id: number) => {
    const isPicked = picked.includes(id);
    // Set on every press, so the warning lasts only until the next one that is allowed. Removing a
    // pick is allowed even at the limit.
    setOverLimit(!isPicked && picked.length >= MOST_HOBBIES);
    if (isPicked) setPicked(picked.filter((other) => other !== id));
    else if (picked.length < MOST_HOBBIES) setPicked([...picked, id]);
  };

  const submit = () => {
    // Without a list there is nothing to pick, so the button tries the loading again instead of
    // asking for a choice. This must come before the check for picks, which would be empty as
    // well.
    if (hobbies.length === 0) {
      load();
      return;
    }
    if (picked.length === 0) {
      showAlert(t('general.text.error'), t('onboarding.selectHobbies.confirmError'));
      return;
    }
    // What is sent as `hobbyId` is the `id` of the list's item, the value that toggle collects.
    // The item's own `hobbyId` serves only to find its label.
    send(
      picked.map((hobbyId) => ({ hobbyId })),
      { onDone: () => leadOn(pushNextStep), onFailed: tellFailureAs(t('onboarding.selectHobbies.submitError')) },
    );
  };

  const subtitleColor = isOverLimit ? color.red : color.white;
  // The rows depend on the picks as well as on the data, which extraData tells the list: the array
  // of hobbies stays the same when a tile is pressed. The footer is as high as the button bar, so
  // the last row can be scrolled clear of it.
  return (
    <OnboardingBackground>
      <View style={styles.scene}>
        <CommunityScene width={WINDOW_WIDTH} />
      </View>
      <View style={styles.page}>
        <StepIndicator step={4} onBack={startOver} />
        <LockedWhile isSaving={busy} style={styles.list}>
          <FlatList
            data={hobbies}
            numColumns={2}
            keyExtractor={({ id }) => String(id)}
            extraData={picked}
            showsVerticalScrollIndicator={false}
            columnWrapperStyle={styles.row}
            contentContainerStyle={styles.grid}
            ListHeaderComponent={
              <View style={styles.heading}>
                <BrandText fontSize={33}>
                  {name ? t('onboarding.selectHobbies.title1', { name }) : t('onboarding.selectHobbies.title2')}
                  <BrandText fontSize={40}>?</BrandText>
                </BrandText>
                <RichText
                  textKey="onboarding.selectHobbies.subtitle"
                  tags={{
                    0: <CustomText color={subtitleColor} textAlign="center" />,
                    1: <CustomText color={subtitleColor} fontSize={22} />,
                  }}
                />
              </View>
            }
            ListEmptyComponent={<LoadStatus state={state} onRetry={load} color={color.white} />}
            ListFooterComponent={<View style={{ height: barHeight }} />}
            renderItem={({ item }) => (
              <HobbyTile
                label={t.dynamic(`general.tagList.${item.hobbyId}`)}
                image={item.image}
                place={picked.indexOf(item.id) + 1}
                onPress={() => toggle(item.id)}
              />
            )}
          />
        </LockedWhile>
      </View>
      <OnboardingActionButtonBar backgroundColor="rgba(255,255,255,0.4)" loading={busy} onSubmit={submit} />
    </OnboardingBackground>
  );
}

/**
 * One array for good: a new one from the selector at each run would look like a change of the
 * store and cause needless renders.
 */
const NONE: never[] = [];

/**
 * The scene takes no room in the layout, so the page begins at the top and is drawn over it.
 */
const styles = StyleSheet.create({
  scene: { position: 'absolute', top: 0, left: 0 },
  page: { flex: 1, paddingHorizontal: 15 },
  list: { flex: 1 },
  grid: { gap: 5 },
  row: { gap: 5 },
  heading: { gap: 5, paddingVertical: 15 },
});
