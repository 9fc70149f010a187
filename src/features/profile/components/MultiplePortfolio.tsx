/*
 * Lays out experiences as small entries on one sheet, with a tab at its upper left made of a strip
 * and a triangle. The entries get no edit handler, so the folder is for reading only.
 */
import { StyleSheet, View } from 'react-native';
import { Triangle } from '#/components/chips/Triangle';
import { WINDOW_WIDTH } from '#/core/constants';
import type { WorkExperienceDTO } from '../types';
import { PortfolioEntry } from './PortfolioEntry';

const PAPER = '#F9F6F6';
/**
 * Worked out once when the module loads. The strip is a share of it: a window of 410 gives a
 * folder of 320 and a strip of 100.
 */
const WIDTH = WINDOW_WIDTH - 90;
const TAB = 22;

/** A folder with all experiences of one student. */
export const MultiplePortfolio = ({ workExperiences }: { workExperiences: WorkExperienceDTO[] }) => (
  <View style={styles.folder}>
    <View style={styles.tab}>
      <View style={styles.strip} />
      <Triangle size={TAB} color={PAPER} />
    </View>
    <View style={styles.body}>
      {workExperiences.map((experience) => (
        <PortfolioEntry key={experience.id} small workExperience={experience} />
      ))}
    </View>
  </View>
);

/**
 * The body's upper left corner is square so that it joins the tab without a notch.
 */
const styles = StyleSheet.create({
  folder: { width: WIDTH },
  tab: { flexDirection: 'row' },
  strip: { width: WIDTH / 3.2, height: TAB, borderTopLeftRadius: 13, backgroundColor: PAPER },
  body: {
    flexGrow: 1,
    gap: 10,
    padding: 10,
    borderRadius: 13,
    borderTopLeftRadius: 0,
    backgroundColor: PAPER,
  },
});
