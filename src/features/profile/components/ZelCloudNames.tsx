import { StyleSheet, View } from 'react-native';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import type { ShownStudent } from '../sections';

interface Word {
  name: string;
  load: number;
}

/** The heaviest words in the middle, the lightest at both ends, each as large as it weighs. */
function hillOfWords(words: Word[]): (Word & { fontSize: number })[] {
  const loads = words.map(({ load }) => load);
  const step = 16 / (Math.max(0, ...loads) - Math.min(10, ...loads));
  const sorted = [...words].sort((a, b) => a.load - b.load);
  const front = sorted.filter((_, index) => index % 2 === 0);
  const back = sorted.filter((_, index) => index % 2 === 1).reverse();
  return [...front, ...back].map((word) => ({
    ...word,
    fontSize: word.load > 1 ? Math.min(24, 8 + word.load * Math.abs(step)) : 8,
  }));
}

export function ZelCloudNames({ userObject }: { userObject: ShownStudent }) {
  return (
    <ZeltoraGradientWrapper style={styles.band}>
      <View style={styles.words}>
        {hillOfWords(userObject.zelCloudNames ?? []).map(({ name, fontSize }) => (
          <CustomText key={name} fontSize={fontSize} color={color.white} style={styles.word}>
            {name}
          </CustomText>
        ))}
      </View>
    </ZeltoraGradientWrapper>
  );
}

const styles = StyleSheet.create({
  // The picture stands 152 high over the lower edge; 10 of that are the words' own padding.
  band: { paddingBottom: 142 },
  words: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', alignItems: 'center', padding: 10 },
  word: { marginHorizontal: 4 },
});
