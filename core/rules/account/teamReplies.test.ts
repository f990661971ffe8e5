import { getDefaultSurveyRespond } from './teamReplies';

test('each question without a reply gets its default answer', () => {
  const answers = [{ id: 'yes' }, { id: 'no', isDefault: true }];
  const questions = [{ id: 'answered', answers }, { id: 'open', answers }, { id: 'bare' }];
  expect(getDefaultSurveyRespond(questions, [{ questionId: 'answered' }])).toEqual([
    { questionId: 'open', id: 'no' },
    { questionId: 'bare', id: '' },
  ]);
});
