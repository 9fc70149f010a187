/**
 * One question with its answer, both plain strings, told apart by a number.
 */
export interface QuestionAnswerDTO {
  id: number;
  question: string;
  answer: string;
}
