import { Area } from './area';

export interface ChatGroup {
  id: number;
  name: string;
  isNamed: boolean;
  studentIds: number[];
  updated: string;
}

export class Chat extends Area {
  groups: ChatGroup[] = [];
}
