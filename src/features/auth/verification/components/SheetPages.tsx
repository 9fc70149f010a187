import { createContext, type ReactNode, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWayBack } from '#/components/containers/wayBack';
import { NavigationHeader } from '#/components/sheets/NavigationHeader';
import { useSlideUp } from '#/components/sheets/SlideUpHandle';
import { color } from '#/components/theme';
import { useMakeWay } from '#/core/navigation/useMakeWay';

export interface SheetPage {
  name: string;
  content: ReactNode;
  backgroundColor?: string;
  /** With a way back to the page that opened it. */
  withBack?: boolean;
}

interface SheetPagesHandle {
  open: (page: SheetPage) => void;
  /** Closes the pages above the one of that name. */
  returnTo: (name: string) => void;
}

const SheetPagesContext = createContext<SheetPagesHandle | null>(null);

export function useSheetPages(): SheetPagesHandle {
  const pages = useContext(SheetPagesContext);
  if (!pages) throw new Error('Only for pages of a sheet');
  return pages;
}

/** Pages that open on top of each other inside a sheet. Those below keep what was typed and ticked. */
export function SheetPages({ first }: { first: SheetPage }) {
  const [opened, setOpened] = useState<SheetPage[]>([]);
  const pages = [first, ...opened];

  const open = (page: SheetPage) =>
    // A second tap on the same button opens nothing more.
    setOpened((before) => (before.some(({ name }) => name === page.name) ? before : [...before, page]));
  const returnTo = (name: string) =>
    setOpened((before) => before.slice(0, before.findIndex((page) => page.name === name) + 1));
  const closeTop = () => setOpened(opened.slice(0, -1));
  useWayBack(closeTop, opened.at(-1)?.withBack === true);
  // One step back would leave the sheet where it is.
  useMakeWay(opened.length > 0, useSlideUp().hide);

  return (
    <SheetPagesContext value={{ open, returnTo }}>
      {pages.map(({ name, content, backgroundColor = color.white, withBack }, index) => (
        <View key={name} style={[styles.page, { backgroundColor }, index < opened.length && styles.covered]}>
          <NavigationHeader bottomBorder={withBack} onPressLeft={withBack ? closeTop : undefined} />
          {content}
        </View>
      ))}
    </SheetPagesContext>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  covered: { display: 'none' },
});
