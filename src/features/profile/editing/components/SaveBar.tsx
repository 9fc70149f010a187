import { CancelSubmitBar } from '#/components/buttons/CancelSubmitBar';
import { BottomBar } from '#/components/containers/BottomBar';

/** What a page keeps free at its end: the bar comes with the first letter, and must not cover what is being written. */
export const SAVE_BAR_SPACE = 60;

interface Props {
  onCancel: () => void;
  onSubmit: () => void;
  loading: boolean;
  /** What the phone's own edge takes where no tab bar is. */
  paddingBottom: number;
}

/** Lies over the end of an editor as long as something in it is not saved. */
export const SaveBar = ({ loading, paddingBottom, ...actions }: Props) => (
  <BottomBar extraPadding={false} backgroundColor="rgba(255,255,255,0.8)" style={{ paddingBottom: 10 + paddingBottom }}>
    <CancelSubmitBar {...actions} submitLoading={loading} />
  </BottomBar>
);
