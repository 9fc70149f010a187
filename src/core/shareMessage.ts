import { showAlert } from '#/platform/alert';
import { shareText } from '#/platform/share';

/** Hands a text to whatever the student shares with, and says so where that can't be done. */
export function shareMessage(message: string) {
  shareText({ message }).catch((error) => showAlert(error instanceof Error ? error.message : String(error)));
}
