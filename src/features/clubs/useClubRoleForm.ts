import { valibotResolver } from '@hookform/resolvers/valibot';
import { format } from 'date-fns/format';
import * as v from 'valibot';
import { pickerDate } from '#/core/dateTimeUtils';
import { useAppSelector } from '#/core/hooks';
import { tellFailureAs } from '#/core/requests/tellFailure';
import { useForm } from '#/core/useForm';
import { useSend } from '#/core/useSend';
import { t } from '#/i18n';
import { ZelClubActions } from './actions';
import { ownUserOf } from './clubUsers';

const day = (date: Date) => format(date, 'yyyy-MM-dd');

const schema = v.pipe(
  v.object({
    role: v.pipe(v.string(), v.trim(), v.nonEmpty()),
    from: v.date(),
    to: v.date(),
    portfolio: v.boolean(),
  }),
  v.forward(
    v.partialCheck([['from'], ['to']], ({ from, to }) => day(from) <= day(to)),
    ['to'],
  ),
);

export type ClubRoleForm = v.InferOutput<typeof schema>;

/** What the signed-in student does in a club, and since when. With `portfolio` it starts as one of the experiences. */
export function useClubRoleForm(zelClubId: number, { portfolio = false }, onSaved: () => void) {
  const club = useAppSelector(({ zelClub }) => zelClub.items[zelClubId]) ?? {};
  const studentId = useAppSelector(({ user }) => user.current.studentId);
  const own = ownUserOf(club, studentId);
  const [send, loading] = useSend(ZelClubActions.onUpdateZelClubUserRequest);
  const { control, handleSubmit, isChanged } = useForm<ClubRoleForm>({
    resolver: valibotResolver(schema),
    mode: 'onChange',
    defaultValues: {
      role: own?.role ?? '',
      from: pickerDate(own?.fromDate),
      to: pickerDate(own?.toDate),
      portfolio,
    },
  });
  const save = handleSubmit(({ role, from, to, portfolio: isExperience }) =>
    send(
      {
        role,
        fromDate: `${day(from)} 00:00:00`,
        toDate: `${day(to)} 00:00:00`,
        zelClubUserId: own?.zelClubUserId ?? own?.id ?? 0,
        addToPortfolio: isExperience && !club.membersExclusive,
      },
      { onDone: onSaved, onFailed: tellFailureAs(t('editClubRoleModal.errorMessage')) },
    ),
  );
  return { club, control, save, loading, isChanged };
}
