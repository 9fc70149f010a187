import type { ModalKeeper } from './modalKeeper.types';

// Only iOS minds what comes and goes in which order.

export const cover: ModalKeeper['cover'] = (work) => work();

export const whenUncovered: ModalKeeper['whenUncovered'] = (start) => start();

export const closeAll: ModalKeeper['closeAll'] = async () => undefined;

export const noteTouch: ModalKeeper['noteTouch'] = () => undefined;
