export { BUTTON_SIZE } from './buttonTypes';
export { CustomButton } from './CustomButton';
export { FilterButton } from './FilterButton';
export { SubmitButtonBar } from './SubmitButtonBar';
