import { pickText } from '#/i18n';
import type { OrderDTO } from '../types';

/** How the service puts an order's status into words. */
export const statusTextOf = ({ orderStatusTextSv, orderStatusTextEn }: Partial<OrderDTO>, language: string) =>
  pickText(language, orderStatusTextSv, orderStatusTextEn);
