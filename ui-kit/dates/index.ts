export { format, isToday, shownDateText, toDateString } from './dateTexts';
