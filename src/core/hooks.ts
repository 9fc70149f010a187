import { type TypedUseSelectorHook, useDispatch, useSelector } from 'react-redux';
import type { RootState } from './rootState';

export const useAppSelector: TypedUseSelectorHook<RootState> = useSelector;
export const useAppDispatch = () => useDispatch();
