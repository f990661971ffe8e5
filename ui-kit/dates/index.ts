export { format, isToday, toDateString } from './dateTexts';
