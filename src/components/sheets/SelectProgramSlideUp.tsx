import type { Ref } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { Separator } from '#/components/lists/Separator';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { LoadFailed } from '#/components/status/LoadFailed';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import { apiClient } from '#/core/requests/apiClient';
import { url } from '#/core/requests/url';
import { useSearch } from '#/core/useSearch';
import { useTranslation } from '#/i18n';
import { CustomSlideUp } from './CustomSlideUp';
import { programTitle } from './programTitle';
import { type SlideUpHandle, useSlideUp } from './SlideUpHandle';

/** A study programme; the id -1 marks one that the student worded and the catalogue does not know. */
export interface ZelProgramDTO {
  id: number;
  titleSv?: string;
  titleEn?: string;
  programCode?: string;
  institution?: { institutionName?: string };
}

interface SearchProps {
  onSelect?: (program: ZelProgramDTO) => void;
  /** Only programmes of this university. */
  institutionId?: number;
}

interface SelectProgramSlideUpProps extends SearchProps {
  slideUpRef: Ref<SlideUpHandle>;
  title?: string;
}

/** A search for study programmes, with the typed text as a way out. */
export function SelectProgramSlideUp({ slideUpRef, title, ...search }: SelectProgramSlideUpProps) {
  const { t } = useTranslation();
  return (
    <CustomSlideUp
      slideUpRef={slideUpRef}
      title={title || t('general.actions.selectProgram')}
      height={WINDOW_HEIGHT - 150}
      closeOnTouchBackdrop={false}
    >
      <ProgramSearch {...search} />
    </CustomSlideUp>
  );
}

function ProgramSearch({ onSelect, institutionId = 0 }: SearchProps) {
  const { t, language } = useTranslation();
  const { hide } = useSlideUp();
  const {
    text: query,
    setText,
    result,
    loading,
    failed,
  } = useSearch(async (text) => {
    const path = url`/api/search/zelProgram/?q=${text}`;
    const { data } = await apiClient.get<{ content?: ZelProgramDTO[] }>(
      institutionId > 0 ? path + url`&institutionId=${institutionId}` : path,
    );
    return data?.content;
  });
  const results = result ?? [];

  const choose = (program: ZelProgramDTO) => {
    if (!onSelect) return;
    onSelect(program);
    hide();
  };

  const ownText: ZelProgramDTO = {
    id: -1,
    titleSv: query,
    titleEn: query,
    institution: { institutionName: t('general.info.noUniversity') },
  };

  return (
    <View style={styles.column}>
      <CustomTextInput
        value={query}
        onChange={setText}
        multiline={false}
        placeholder={`${t('general.actions.search')}...`}
      />
      {loading && <ActivityIndicator style={styles.info} />}
      {failed && <LoadFailed onRetry={() => setText(query)} />}
      {!loading && !failed && <CustomText style={styles.info}>{t(infoText(query, results))}</CustomText>}
      {!loading && query.trim() !== '' && (
        <FlatList
          data={results.length > 0 ? results : [ownText]}
          keyExtractor={({ id }) => String(id)}
          keyboardShouldPersistTaps="handled"
          style={styles.list}
          ItemSeparatorComponent={Separator}
          renderItem={({ item }) => (
            <Pressable
              onPress={() => choose(item)}
              style={styles.row}
              accessibilityRole="button"
              accessibilityLabel={programTitle(item, language)}
            >
              <CustomText bold>{programTitle(item, language)}</CustomText>
              {item.id > 0 && (
                <>
                  <CustomText size="medium">{item.programCode}</CustomText>
                  <CustomText size="medium" color={color.slate}>
                    {item.institution?.institutionName}
                  </CustomText>
                </>
              )}
            </Pressable>
          )}
        />
      )}
    </View>
  );
}

const infoText = (query: string, results: ZelProgramDTO[]) => {
  if (!query.trim()) return 'general.actions.searchForPrograms';
  return results.length > 0 ? 'general.info.searchResultsFound' : 'general.info.noSearchResultsFound';
};

const styles = StyleSheet.create({
  column: { flex: 1 },
  info: { marginVertical: 10 },
  list: { borderTopWidth: 1.5, borderBottomWidth: 1.5, borderColor: color.slateLight, flexGrow: 0 },
  row: { paddingVertical: 8, paddingHorizontal: 5 },
});
