export { SelectMentionBar } from '#/components/inputs/mentions/SelectMentionBar';
export { CustomText } from './CustomText';
export { ReadMoreText } from './ReadMoreText';
export { ZeltoraText } from './ZeltoraText';
