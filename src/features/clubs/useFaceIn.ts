import { useAppSelector } from '#/core/hooks';

/** Whoever runs a club writes in its name, on its own page and on those of its events. */
export const useFaceIn = (zelClubId: number | undefined) =>
  useAppSelector(({ zelClub, user }) => {
    const club = zelClub.items[zelClubId ?? 0];
    return club?.loggedInUserIsZelClubUser ? club.logo?.small : user.current.pictureUrl;
  });
