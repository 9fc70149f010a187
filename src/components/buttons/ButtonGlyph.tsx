/*
 * Draws the icons of typed buttons from one table that pairs each name with a font, a glyph and a
 * label key. A name from elsewhere has to pass isGlyph first; glyphLabel and ButtonGlyph then look
 * it up without checking again.
 */
import Feather from '@expo/vector-icons/Feather';
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { TextKey } from '#/i18n';

/** The glyphs of typed buttons: how much smaller than the button's own glyph size, moved where, and its name. */
const BUTTON_ICON_TYPES = {
  add: { font: MaterialIcons, glyph: 'add', label: 'shell.add' },
  back: { font: Feather, glyph: 'chevron-left', shift: { marginLeft: -2 }, label: 'shell.back' },
  close: { font: Ionicons, glyph: 'close', shift: { marginTop: 1 }, label: 'shell.close' },
  edit: { font: MaterialIcons, glyph: 'create', less: 7, label: 'general.actions.edit' },
  verify: { font: MaterialIcons, glyph: 'check', less: 3, label: 'shell.confirm' },
  cancelMemberRequest: {
    font: MaterialCommunityIcons,
    glyph: 'account-cancel',
    less: 5,
    label: 'general.actions.cancel',
  },
  handle: { font: MaterialIcons, glyph: 'more-horiz', less: 5, label: 'shell.more' },
  refresh: { font: MaterialIcons, glyph: 'refresh', less: 2, label: 'general.actions.refresh' },
  expandMore: {
    font: MaterialIcons,
    glyph: 'expand-more',
    shift: { marginLeft: -5 },
    label: 'general.actions.seeMore',
  },
  expandLess: {
    font: MaterialIcons,
    glyph: 'expand-less',
    shift: { marginLeft: -5 },
    label: 'general.actions.seeLess',
  },
} as const satisfies Record<string, { font: unknown; glyph: string; less?: number; shift?: object; label: TextKey }>;

/**
 * Derived from the table, so a new entry also widens what isGlyph accepts.
 */
export type ButtonIcon = keyof typeof BUTTON_ICON_TYPES;

/** "none" is no glyph, and neither is a name that only a server knows. */
export const isGlyph = (icon: string): icon is ButtonIcon => Object.hasOwn(BUTTON_ICON_TYPES, icon);

export const glyphLabel = (icon: ButtonIcon): TextKey => BUTTON_ICON_TYPES[icon].label;

interface Props {
  icon: ButtonIcon;
  size: number;
  color: string;
}

export function ButtonGlyph({ icon, size, color }: Props) {
  // Widened by hand: the table's literal types lack less and shift where an entry has none, so
  // reading them would not compile.
  const entry: { font: unknown; glyph: string; less?: number; shift?: object } = BUTTON_ICON_TYPES[icon];
  // The cast gives the different fonts one type, so the compiler no longer checks that a glyph
  // exists in its font.
  const Font = entry.font as typeof MaterialIcons;
  // At a size of 19.8, edit is drawn at 12.8, while back, which has no less, stays at 19.8.
  return <Font name={entry.glyph as 'add'} size={size - (entry.less ?? 0)} color={color} style={entry.shift} />;
}
