export { useCoreDispatch as useAppDispatch, useCoreSelector as useAppSelector } from '@corvane/core';
