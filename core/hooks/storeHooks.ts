import { useDispatch, useSelector } from 'react-redux';
import type { CoreDispatch, StoreState } from '../store/StoreState';

export const useCoreDispatch = useDispatch.withTypes<CoreDispatch>();
export const useCoreSelector = useSelector.withTypes<StoreState>();
