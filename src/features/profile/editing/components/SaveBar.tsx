import { CancelSubmitBar } from '#/components/buttons/CancelSubmitBar';
import { BottomBar } from '#/components/containers/BottomBar';

interface Props {
  onCancel: () => void;
  onSubmit: () => void;
  loading: boolean;
  /** What the phone's own edge takes where no tab bar is. */
  paddingBottom: number;
}

/** Stands under an editor as long as something in it is not saved. Over its end it would cover what is being typed. */
export const SaveBar = ({ loading, paddingBottom, ...actions }: Props) => (
  <BottomBar
    extraPadding={false}
    backgroundColor="rgba(255,255,255,0.8)"
    style={{ position: 'relative', paddingBottom: 10 + paddingBottom }}
  >
    <CancelSubmitBar {...actions} submitLoading={loading} />
  </BottomBar>
);
