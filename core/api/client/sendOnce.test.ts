import { doubtAfter } from './sendOnce';

test.each`
  earlier            | answer          | couldLook | doubt
  ${undefined}       | ${'refused'}    | ${true}   | ${undefined}
  ${undefined}       | ${'refused'}    | ${false}  | ${'refusedUnseen'}
  ${undefined}       | ${'turnedAway'} | ${true}   | ${'notFound'}
  ${undefined}       | ${'unclear'}    | ${true}   | ${'notFound'}
  ${undefined}       | ${'unclear'}    | ${false}  | ${'unseen'}
  ${'refusedUnseen'} | ${'refused'}    | ${true}   | ${undefined}
  ${'refusedUnseen'} | ${'refused'}    | ${false}  | ${'refusedUnseen'}
  ${'refusedUnseen'} | ${'unclear'}    | ${false}  | ${'unseen'}
  ${'notFound'}      | ${'refused'}    | ${true}   | ${'notFound'}
  ${'unseen'}        | ${'refused'}    | ${true}   | ${'notFound'}
  ${'unseen'}        | ${'refused'}    | ${false}  | ${'unseen'}
`('a try that is $answer after the doubt $earlier leaves $doubt (could look: $couldLook)', (row) => {
  expect(doubtAfter(row.answer, row)).toBe(row.doubt);
});
