import { CancelSubmitBar } from '#/components/buttons/CancelSubmitBar';
import { BottomBar } from '#/components/containers/BottomBar';
import { useAppNavigation } from '#/core/navigation/routes';

interface Props {
  /** Takes back what was changed. While it is being saved, Cancel leaves the editor. */
  onUndo: () => void;
  onSubmit: () => void;
  loading: boolean;
  /** What the phone's own edge takes where no tab bar is. */
  paddingBottom: number;
}

/** Stands under an editor as long as something in it is not saved. Over its end it would cover what is being typed. */
export function SaveBar({ loading, paddingBottom, onUndo, onSubmit }: Props) {
  const navigation = useAppNavigation();
  return (
    <BottomBar
      extraPadding={false}
      backgroundColor="rgba(255,255,255,0.8)"
      style={{ position: 'relative', paddingBottom: 10 + paddingBottom }}
    >
      <CancelSubmitBar submitLoading={loading} onCancel={loading ? navigation.goBack : onUndo} onSubmit={onSubmit} />
    </BottomBar>
  );
}
