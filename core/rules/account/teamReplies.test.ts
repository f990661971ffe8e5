import { getDefaultSurveyRespond } from './teamReplies';

test('only unanswered questions get their default answer', () => {
  const answers = [{ id: 'yes' }, { id: 'no', isDefault: true }];
  const questions = [{ id: 'answered', answers }, { id: 'open', answers }, { id: 'bare' }];
  expect(getDefaultSurveyRespond(questions, [{ questionId: 'answered' }])).toEqual([
    { questionId: 'open', id: 'no' },
    { questionId: 'bare', id: '' },
  ]);
});
