import { institutions } from './lists';

const picture = (kind: string, id: number) => {
  const address = `/media/${kind}/${id}.svg`;
  return { small: address, medium: address, large: address, default: address };
};

export const clubs = [
  'Blåklinten',
  'Norra Nationen',
  'Datasektionen Noll',
  'Ekonomföreningen',
  'Klätterklubben',
  'Studentkören',
].map((zelClubName, index) => ({
  id: index + 1,
  zelClubId: index + 1,
  zelClubName,
  logo: picture('club', index + 1),
  backgroundImage: picture('photo', 900 + index),
  institution: institutions[index % institutions.length],
  metadatas: [],
  description: `${zelClubName} är till för alla som pluggar och vill ha roligt tillsammans.`,
  published: true,
  zelClubUsers: [],
  underClubs: [],
  zelEvents: [],
  membershipOffers: [],
}));

const inDays = (days: number, hour: number) =>
  `${new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10)} ${String(hour).padStart(2, '0')}:00:00`;

export const events = ['Glöggmingel', 'Vårbal', 'Pubkväll', 'Tentaplugg med fika', 'Höstloppet'].map((name, index) => ({
  id: index + 1,
  zelEventId: index + 1,
  name,
  zelEventType: 'SOCIAL',
  eventImage: picture('photo', 950 + index),
  zelClub: clubs[index],
  zelClubs: [clubs[index]],
  hobbies: [],
  place: 'Kårhuset',
  startDate: inDays(index * 4 + 2, 18),
  endDate: inDays(index * 4 + 2, 23),
  published: true,
}));
