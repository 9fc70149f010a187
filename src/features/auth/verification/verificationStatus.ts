export type VerificationStatus = 'student' | 'alumni' | 'none';

/** What the service's judgement of a student comes to. */
export function verificationStatus(studentStatus?: string | null): VerificationStatus {
  switch (studentStatus) {
    case 'ACTIVE':
      return 'student';
    case 'YOUNG_PROFESSIONAL':
    case 'PROFESSIONAL':
      return 'alumni';
    default:
      return 'none';
  }
}
