export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

/** Without buttons the alert gets one that reads "OK". */
export type ShowAlert = (title: string, message?: string, buttons?: AlertButton[]) => void;
