import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { EditButton } from '#/components/buttons/EditButton';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { SelectSlideUp } from '#/components/sheets/SelectSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { tellFailure } from '#/core/requests/tellFailure';
import { useSend } from '#/core/useSend';
import { GetVerifiedSlideUp } from '#/features/auth/verification/components/GetVerifiedSlideUp';
import { useTranslation } from '#/i18n';
import { askForCurrent, MetadataActions, UserActions } from '../actions';
import { BuddyButton } from '../components/BuddyButton';
import type { SectionProps } from '../sections';
import { GiveTraitsCard } from './GiveTraitsCard';
import { TopTraits } from './TopTraits';
import { TraitPicker } from './TraitPicker';

const asRequest = (ids: number[]) => ids.map((characteristicId) => ({ characteristicId }));

/** What the student is like: said by buddies, picked by oneself, or hidden from those who are no buddies yet. */
export function ZelTraits({ isCurrentUser, userObject, navigation }: SectionProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [sendOwn, isSaving] = useSend(UserActions.onSetCharacteristicsRequest);
  const [give, isGiving] = useSend(UserActions.onAddGivenCharacteristicsRequest);
  const picker = useRef<SlideUpHandle>(null);
  const getVerified = useRef<SlideUpHandle>(null);
  const traits = useAppSelector((state) => state.metadata.characteristics.list);
  const {
    studentId = 0,
    fullName = '',
    buddyRelation,
    topGivenCharacteristics = [],
    characteristics = [],
  } = userObject;

  const openPicker = () => {
    if (traits.length === 0) dispatch(MetadataActions.onGetCharacteristicsRequest({}, tellFailure));
    picker.current?.setModalVisible(true);
  };
  const saveOwn = (ids: number[]) => sendOwn(asRequest(ids), { onDone: () => picker.current?.setModalVisible(false) });

  if (!isCurrentUser && buddyRelation === 'BUDDY' && !userObject.loggedInHasGivenCharacteristic) {
    return (
      <GiveTraitsCard
        userObject={userObject}
        isSaving={isGiving}
        onSave={(ids) => give({ toStudent: { studentId }, characteristics: asRequest(ids) })}
      />
    );
  }
  if (!isCurrentUser) {
    return (
      <CardWithHeader type="zelTraits">
        {buddyRelation === 'BUDDY' ? (
          <TopTraits userObject={userObject} navigation={navigation} />
        ) : (
          <View style={styles.stranger}>
            <CustomText size="gigantic" textAlign="center">
              {t('userProfile.zelTraits.becomeBuddiesToSee', { fullName })}
            </CustomText>
            <BuddyButton
              buddyRelation={buddyRelation}
              studentId={studentId}
              onGetVerified={() => getVerified.current?.present()}
            />
            <GetVerifiedSlideUp slideUpRef={getVerified} triggeringFeature="BUDDY" />
          </View>
        )}
      </CardWithHeader>
    );
  }
  const own = characteristics.map(({ id }) => id);
  return (
    <CardWithHeader type="zelTraits" itemRight={<EditButton text={false} of="zelTraits" onPress={openPicker} />}>
      {topGivenCharacteristics.length > 0 ? (
        <TopTraits userObject={userObject} navigation={navigation} />
      ) : (
        <>
          <CustomText>{t('userProfile.zelTraits.characteristicsYouHave')}</CustomText>
          <TraitPicker initial={own} refresh={askForCurrent} isSaving={isSaving} onSave={saveOwn} />
        </>
      )}
      <SelectSlideUp
        slideUpRef={picker}
        title={t('userProfile.zelTraits.editTitle')}
        data={traits.map(({ id, characteristicName }) => ({
          id,
          label: t.dynamic(`general.characteristics.${id}`, characteristicName),
        }))}
        selected={own}
        refresh={askForCurrent}
        multiSelect
        maxNumToSelect={4}
        closeOnSubmit={false}
        submitLoading={isSaving}
        onSelect={(ids) => saveOwn(ids.map(Number))}
      />
    </CardWithHeader>
  );
}

const styles = StyleSheet.create({ stranger: { alignItems: 'center', gap: 15 } });
