// Apart from the other constants, which need a screen: the local service reads these too.

/** What a membership offer can ask for, by the field that carries the answer. */
export const MEMBER_PARAMETERS_OBJECT = {
  FIRST_NAME: 'firstName',
  LAST_NAME: 'lastName',
  EMAIL: 'email',
  PERSON_OFFICIAL_ID: 'personOfficialId',
  PHONE_NUMBER: 'phoneNumber',
  STUDY_PLACE: 'studyPlace',
  STUDY_PACE_PERCENTAGE: 'studyPacePercentage',
  PROGRAM: 'program',
  ADDRESS_INFORMATION: 'addressInformation',
  ADDRESS_STREET: 'addressStreet',
  ADDRESS_CITY: 'addressCity',
  ADDRESS_POST_CODE: 'addressPostCode',
  SEX: 'sex',
  ASSOCIATED_ZEL_CLUB: 'associatedZelClub',
} as const;

export const MEMBER_PARAMETERS_ARRAY = [
  'EMAIL',
  'PERSON_OFFICIAL_ID',
  'PHONE_NUMBER',
  'STUDY_PLACE',
  'STUDY_PACE_PERCENTAGE',
  'PROGRAM',
  'ADDRESS_INFORMATION',
  'SEX',
] as const;
