import { type Control, useController } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { FormSelectInput } from '#/components/inputs/FormSelectInput';
import { useFieldValue } from '#/components/inputs/useFieldValue';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import type { ZelClubDTO } from '#/features/clubs/types';
import { useTranslation } from '#/i18n';
import { clubChoice } from '../choices';
import type { MemberAccess } from '../memberAccess';
import { ChosenField } from './ChosenField';
import { HandleClubsSlideUp } from './HandleClubsSlideUp';
import { SwitchedFields } from './SwitchedFields';

interface Props<Form extends MemberAccess> {
  control: Control<Form>;
  /** What the choice means for students. */
  info: string;
  /** Something else on sale rules it out. */
  disabled?: boolean;
}

/** Leaves something to the members of some clubs, or to those with some of their memberships. */
export function MemberAccessFields<Form extends MemberAccess>({ control: form, info, disabled }: Props<Form>) {
  const { t } = useTranslation();
  // Every such form has these fields, whatever else it has.
  const control = form as unknown as Control<MemberAccess>;
  const clubs = useFieldValue(control, 'onlyForZelClubs');
  const hasChoice = clubs.some(({ membershipOffers = [] }) => membershipOffers.length > 0);
  const { field: memberships } = useController({ control, name: 'onlyForMembershipOffers' });
  const dropMembershipsOf = ({ membershipOffers = [] }: ZelClubDTO) => {
    const dropped = membershipOffers.map(({ id }) => id);
    memberships.onChange(memberships.value.filter((id) => !dropped.includes(id)));
  };
  return (
    <SwitchedFields
      control={control}
      name="onlyForMembers"
      disabled={disabled}
      header={t('ticket.edit.membersOnlyTitle')}
    >
      <ChosenField
        control={control}
        name="onlyForZelClubs"
        choiceOf={clubChoice}
        header={t('ticket.edit.onlyForZelClubsTitle')}
        placeholder={t('ticket.edit.onlyForZelClubsPlaceholder')}
        renderPicker={({ slideUpRef, chosen, add, remove }) => (
          <HandleClubsSlideUp
            slideUpRef={slideUpRef}
            title={t('ticket.edit.selectMemberClubs')}
            clubs={chosen}
            removalQuestion="ticket.edit.removeMemberClub"
            onAddClub={add}
            onDeleteClub={(club) => {
              dropMembershipsOf(club);
              remove(club);
            }}
          />
        )}
      />
      <FormSelectInput
        control={control}
        name="onlyForMembershipOffers"
        darkMode
        multiSelect
        disabled={!hasChoice}
        header={t('ticket.edit.onlyForMembershipOffersTitle')}
        placeholder={t(hasChoice ? 'ticket.edit.onlyForMembershipOffersPlaceholder' : 'ticket.edit.chooseClubsFirst')}
        slideUpHeader={t('ticket.edit.selectMembershipOffer')}
        sections={clubs.map(({ zelClubName = '', membershipOffers = [] }) => ({
          title: zelClubName,
          data: membershipOffers.map(({ id, name = '' }) => ({ id, label: name })),
        }))}
      />
      <CustomText color={color.slate} style={styles.info}>
        {info}
      </CustomText>
    </SwitchedFields>
  );
}

const styles = StyleSheet.create({ info: { fontStyle: 'italic' } });
