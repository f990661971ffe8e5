import '../emptyPage/main';
