export { format, getDateText, isToday, toDateString } from './dateTexts';
