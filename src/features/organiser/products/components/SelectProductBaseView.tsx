import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { PagedList } from '#/components/lists/PagedList';
import { CustomText } from '#/components/text/CustomText';
import { constant } from '#/components/theme';
import { usePages } from '#/core/usePages';
import { ZelProductActions } from '#/features/shop/actions';
import type { ProductBaseDTO } from '#/features/shop/types';
import { useTranslation } from '#/i18n';

export interface SelectProductBaseProps {
  zelClubId: number;
  onAddItem: (base: ProductBaseDTO) => void;
}

/** What a club has kept of the things that it sold before. */
export function SelectProductBaseView({ zelClubId, onAddItem }: SelectProductBaseProps) {
  const { t } = useTranslation();
  const [searchValue, setSearchValue] = useState('');
  const bases = usePages(
    ZelProductActions.onSearchProductBaseRequest,
    { zelClubId, searchValue },
    ({ productBaseId }) => productBaseId,
  );
  return (
    <View style={styles.column}>
      <CustomTextInput
        value={searchValue}
        onChange={setSearchValue}
        multiline={false}
        placeholder={`${t('general.actions.search')}...`}
      />
      <PagedList
        pages={bases}
        separator
        header={
          bases.items.length > 0 ? (
            <CustomText bold accessibilityRole="header">
              {t('SelectUserSlideUp.searchResults')}
            </CustomText>
          ) : null
        }
        keyExtractor={({ productBaseId }) => String(productBaseId)}
        renderItem={({ item }) => (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={item.name}
            onPress={() => onAddItem(item)}
            style={({ pressed }) => [styles.row, pressed && { opacity: constant.ACTIVE_OPACITY }]}
          >
            <Avatar pictureUrl={item.image?.small} size={40} />
            <CustomText numberOfLines={1} style={styles.name}>
              {item.name}
            </CustomText>
          </Pressable>
        )}
        empty={t(searchValue.trim() ? 'zelProduct.noProducts' : 'zelProduct.searchProductBases')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8 },
  name: { flex: 1 },
});
