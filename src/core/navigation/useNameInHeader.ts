import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

/** Gives a screen's header the name of what it shows: links know none, and a name can change. */
export function useNameInHeader(name: string | undefined) {
  const navigation = useNavigation();
  const shown = (useRoute().params as { name?: string } | undefined)?.name;
  useEffect(() => {
    if (name && name !== shown) navigation.setParams({ name } as never);
  }, [name, shown, navigation]);
}
