/*
 * Lets a person search for a company in a sheet and hands the chosen one back as the `employer` of
 * the experience form. Typed text goes through `useSearch` to `findCompanies`, whose rows fill the
 * list. A tap on a row passes its id and name to `setCompany` and then closes the sheet. When a
 * search finds nothing, the typed text itself is offered as a row with the id `FREE_TEXT`.
 */
import type { Ref } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { Separator } from '#/components/lists/Separator';
import { BasicSlideUp } from '#/components/sheets/BasicSlideUp';
import { type SlideUpHandle, useSlideUp } from '#/components/sheets/SlideUpHandle';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { LoadFailed } from '#/components/status/LoadFailed';
import { CustomText } from '#/components/text/CustomText';
import { WINDOW_HEIGHT } from '#/core/constants';
import { apiClient } from '#/core/requests/apiClient';
import { listOf } from '#/core/requests/listOf';
import { url } from '#/core/requests/url';
import { useSearch } from '#/core/useSearch';
import { useTranslation } from '#/i18n';
import { settings } from '#/platform/settings';
import { type ExperienceForm, FREE_TEXT } from '../experienceForm';

interface Company {
  id: number;
  companyName: string;
  pictureUrl?: string | null;
}

interface SearchProps {
  setCompany: (employer: ExperienceForm['employer']) => void;
}

interface Props extends SearchProps {
  slideUpRef: Ref<SlideUpHandle>;
  title?: string;
}

/** A search for an employer. One that the service doesn't know is taken by the name that was typed. */
export function SelectEmployerSlideUp({ slideUpRef, title, setCompany }: Props) {
  const { t } = useTranslation();
  return (
    <BasicSlideUp
      slideUpRef={slideUpRef}
      title={title || t('userProfile.zelPortfolio.editExperienceInfo.searchEmployerTitle')}
      height={WINDOW_HEIGHT - 150}
      showCloseButton={false}
      gestureEnabled={false}
      closeOnTouchBackdrop={false}
    >
      <EmployerSearch setCompany={setCompany} />
    </BasicSlideUp>
  );
}

/**
 * Without a hit the result is one row made from the typed text: "Mormors kiosk" gives the id -1,
 * that name and a default picture. So a finished search has at least one row to tap. The answer's
 * type also allows a string, which is why `listOf` comes before the length is read.
 */
async function findCompanies(text: string): Promise<Company[]> {
  const { data } = await apiClient.get<Company[] | ''>(url`/api/search/company/?q=${text}`);
  const found = listOf<Company>(data);
  if (found.length > 0) return found;
  return [{ id: FREE_TEXT, companyName: text, pictureUrl: `${settings.assetHost}/resources/company-default.png` }];
}

/**
 * Rendered beneath `BasicSlideUp`, so that `useSlideUp` is called inside the sheet that it has to
 * close. The sheet's own close button, gesture and backdrop touch are turned off above, which
 * leaves the Cancel button here. Cancel only hides the sheet and never calls `setCompany`, so an
 * employer chosen earlier stays.
 */
function EmployerSearch({ setCompany }: SearchProps) {
  const { t } = useTranslation();
  const { hide } = useSlideUp();
  const { text, setText, result, loading, failed } = useSearch(findCompanies);
  // The form keeps only id and label, so the picture is dropped. A row made from typed text takes
  // the same path: its -1 reaches the form and later makes the request carry the label instead of
  // a company id.
  const choose = ({ id, companyName }: Company) => {
    setCompany({ id, label: companyName });
    hide();
  };
  return (
    <View style={styles.column}>
      <CustomTextInput value={text} onChange={setText} multiline={false} placeholder={t('general.actions.search')} />
      <View style={styles.results}>
        {loading ? (
          <ActivityIndicator />
        ) : failed ? (
          <LoadFailed onRetry={() => setText(text)} />
        ) : (
          <FlatList
            data={result}
            keyExtractor={({ id }) => String(id)}
            keyboardShouldPersistTaps="handled"
            ItemSeparatorComponent={Separator}
            renderItem={({ item }) => (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={item.companyName}
                onPress={() => choose(item)}
                style={styles.row}
              >
                <Avatar pictureUrl={item.pictureUrl} size={45} fastImage={false} />
                <CustomText bold style={styles.name}>
                  {item.companyName}
                </CustomText>
              </Pressable>
            )}
          />
        )}
      </View>
      <BasicButton style={styles.cancel} text={t('general.actions.cancel')} onPress={hide} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  results: { flex: 1, marginVertical: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8, paddingHorizontal: 5 },
  name: { flex: 1 },
  cancel: { alignSelf: 'center', marginBottom: 15 },
});
