/*
 * Finds a navigation icon's artwork by name in a table and draws it in the given size and colour.
 */
import { type Art, Drawing } from '../icons/Drawing';
import { glyphs } from '../icons/glyphs';

export const tabIcons: Record<string, Art> = {
  'bell-outline': glyphs.bellOutline,
  'bell-filled': glyphs.bell,
  'profile-outline': glyphs.personOutline,
  'profile-filled': glyphs.person,
  'megaphone-outline': glyphs.megaphoneOutline,
  'megaphone-filled': glyphs.megaphone,
  'chat-outline': glyphs.chatOutline,
  'chat-filled': glyphs.house,
  'house-outline': glyphs.houseOutline,
  'house-filled': glyphs.house,
  'search-outline': glyphs.search,
  'menu-outline': glyphs.menu,
};

/** Navigation icons, most of them in outline and filled pairs; an unknown name draws nothing. */
export function TabIcon({ name, size, color }: { name: string; size: number; color: string }) {
  // The table's type accepts any string, so the check happens here: 'search-filled' has no entry
  // and gives null, and so does an inherited name such as 'toString'.
  return Object.hasOwn(tabIcons, name) ? <Drawing art={tabIcons[name]} size={size} color={color} /> : null;
}
