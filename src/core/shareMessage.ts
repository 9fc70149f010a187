import { shareText } from '#/platform/pages/share';
import { showAlert } from '#/platform/window/alert';

/** Hands a text to whatever the student shares with, and says so where that can't be done. */
export function shareMessage(message: string) {
  shareText({ message }).catch((error) => showAlert(error instanceof Error ? error.message : String(error)));
}
