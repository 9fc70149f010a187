import { MetadataList } from '#/components/chips/MetadataList';
import { useTranslation } from '#/i18n';

/** The hobbies that a post or an event is about. */
export function HobbyTags({ hobbies }: { hobbies?: { id: number; hobbyName?: string }[] | null }) {
  const { t } = useTranslation();
  if (!hobbies?.length) return null;
  return (
    <MetadataList
      data={hobbies.map(({ id, hobbyName }) => ({ id, label: t.dynamic(`general.tagList.${id}`, hobbyName) }))}
    />
  );
}
