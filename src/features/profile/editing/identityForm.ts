/*
 * Gives the form for names and identity number its starting values and its rules, and tells
 * whether it may still be changed. `identityOf` fills it from the student's record; the schema
 * trims both names before it refuses empty ones, so spaces alone do not pass.
 */
import * as v from 'valibot';
import { officialId } from '#/features/memberships/application/memberParameterForm';
import type { CurrentStudent } from '../types';

const name = v.pipe(v.string(), v.trim(), v.minLength(1));

export const identitySchema = v.object({ firstName: name, lastName: name, personOfficialId: officialId });

export type IdentityForm = v.InferOutput<typeof identitySchema>;

type Identity = Pick<CurrentStudent, 'firstName' | 'lastName' | 'personOfficialId' | 'personalNumber'>;

/**
 * `||` instead of `??` lets an empty `personOfficialId` give way to `personalNumber` too.
 */
export const identityOf = (student: Identity): IdentityForm => ({
  firstName: student.firstName ?? '',
  lastName: student.lastName ?? '',
  personOfficialId: student.personOfficialId || student.personalNumber || '',
});

/** Names and identity number can be changed once, and again only while the service allows it. */
export const isIdentityLocked = ({ hasChangedRestrictedFields, allowedToChangeRestrictedFields }: CurrentStudent) =>
  hasChangedRestrictedFields === true && allowedToChangeRestrictedFields !== true;
