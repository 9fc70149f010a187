import { t } from '#/i18n';
import { type PickedImage, pickImage } from '#/platform/pictures/imagePicker';
import { showAlert } from '#/platform/window/alert';
import { TOUR_BIT_MAPPING } from './constants';

const tourBit = (tour: string) => (tour in TOUR_BIT_MAPPING ? 1 << (TOUR_BIT_MAPPING[tour] - 1) : 0);

export const getTourTaken = (takenTours: number | undefined, tour: string) => ((takenTours ?? 0) & tourBit(tour)) !== 0;

/** The tours taken once this one is marked, or unmarked; nothing is sent. */
export const setTourTaken = (takenTours: number | undefined, tour: string, value = true) =>
  value ? (takenTours ?? 0) | tourBit(tour) : (takenTours ?? 0) & ~tourBit(tour);

interface ArrayToObjectOptions<Item> {
  array?: readonly unknown[] | null;
  key?: keyof Item & string;
  /** Where each element wraps the record that is meant. */
  subKey?: string;
  /** What is known already: a received record is laid over the one known under its key. */
  state?: Record<string | number, Item>;
}

/** The received records by their ids, and only those: the caller lays them over what it holds. */
export function arrayToObject<Item extends object>({
  array,
  key = 'id' as keyof Item & string,
  subKey,
  state = {},
}: ArrayToObjectOptions<Item>): Record<string, Item> {
  const result: Record<string, Item> = {};
  for (const element of array ?? []) {
    const item = (subKey ? (element as Record<string, unknown> | null)?.[subKey] : element) as Item | null | undefined;
    const id = item?.[key];
    if (id) result[String(id)] = { ...state[String(id)], ...item } as Item;
  }
  return result;
}

/** A web address as people write it, often without its scheme. */
export const validateURL = <Text extends string | null | undefined>(text: Text) =>
  !text || /^https?:\/\//i.test(text) ? text : `http://${text}`;

export const sumArray = (numbers: readonly number[] = []) => numbers.reduce((sum, number) => sum + number, 0);

/** The average once a score is added or taken away, to one decimal; a larger `factor` rounds more finely. */
export function calcNewAverageScore(average: number, score: number, count: number, adding: boolean, factor = 1) {
  if (!adding && count <= 1) return 0;
  const exact = adding ? (average * count + score) / (count + 1) : (average * count - score) / (count - 1);
  return Math.round(exact * factor * 10) / (10 * factor);
}

/** Calls back once the student has taken or chosen a picture; says so when there is none but they wanted one. */
export async function openImagePicker(
  source: 'camera' | 'gallary',
  onPicked: (picture: PickedImage) => void,
  freeSize = false,
  base64 = false,
) {
  const picked = await pickImage({ source, crop: !freeSize, base64 });
  if (typeof picked !== 'string') onPicked(picked);
  else if (picked !== 'cancelled') showAlert(t(`addImageSlideUp.${picked}`));
}

const ID_CHARACTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

export const generateId = (length: number) =>
  Array.from({ length }, () => ID_CHARACTERS[Math.floor(Math.random() * ID_CHARACTERS.length)]).join('');

export const capitalizeFirstLetter = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export { sumArray as sumOfList };

/** Takes the elements out of the list itself, for lists that others hold too. */
export function removeObjectFromArrayByAttr<Item extends object>(list: Item[], attr: keyof Item, value: unknown) {
  for (let index = list.length - 1; index >= 0; index--) {
    if (list[index] && Object.hasOwn(list[index], attr) && list[index][attr] === value) list.splice(index, 1);
  }
  return list;
}

interface NamedUser {
  userType?: string;
  firstName?: string;
  zelClubName?: string;
  company?: { companyName?: string } | null;
}

/** What somebody is called in a sentence, whoever it is. */
export function printUserFirstName({ userType, firstName = '', zelClubName = '', company }: NamedUser) {
  if (userType === 'STUDENT') return firstName;
  if (userType === 'COMPANY_USER') return `${firstName} (${company?.companyName ?? ''})`;
  return userType === 'ZEL_CLUB' ? zelClubName : '';
}
