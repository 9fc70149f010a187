export interface ActivationCodeParams {
  activationCode: string;
  /** Replaces a membership that the student has already. */
  forceReplace?: boolean;
}

export interface ActivationCodeResult {
  /** "ACTIVATED", "WRONG_CODE", "ALREADY_USED", "DUPLICATE_EXISTS" or another. */
  status: string;
  newZelMember?: unknown;
  existingZelMember?: unknown;
  /** The student's record. */
  data?: unknown;
}
