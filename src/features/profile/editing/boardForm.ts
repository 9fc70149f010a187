/*
 * Checks a board's form values with a valibot schema and builds its starting values from a record.
 */
import * as v from 'valibot';
import type { BoardRecord } from '../types';

const filled = v.pipe(
  v.string(),
  v.check((text) => text.trim() !== ''),
);

export const boardSchema = v.object({
  hobbyId: v.pipe(v.array(v.number()), v.length(1)),
  title: filled,
  caption: filled,
});

export type BoardForm = v.InferOutput<typeof boardSchema>;

/**
 * Without a hobby the list is empty, which fails the schema's length of 1 until one is chosen.
 */
export const boardDefaults = ({ hobby, title = '', caption = '' }: Partial<BoardRecord> = {}): BoardForm => ({
  hobbyId: hobby?.hobbyId === undefined ? [] : [hobby.hobbyId],
  title,
  caption,
});
