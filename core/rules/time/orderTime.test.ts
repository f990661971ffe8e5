import { resolveOrderTime } from './orderTime';

const at = (time: string, day = '12') => `2026-06-${day}T${time}:00-05:00`;
/** The times that the restaurant offers at noon on the 12th: for this day and for the 14th. */
const LISTED = [at('12:15'), at('13:15'), at('12:00', '14')];

test.each`
  situation                                            | now            | scheduled                     | offered      | asapTime       | time                          | status
  ${'nobody chose'}                                    | ${at('12:00')} | ${undefined}                  | ${LISTED}    | ${at('12:15')} | ${at('12:15')}                | ${'asap'}
  ${'nobody chose, and no order can be had for now'}   | ${at('13:15')} | ${undefined}                  | ${LISTED}    | ${undefined}   | ${at('12:00', '14')}          | ${'missing'}
  ${'nobody chose, and the kitchen cooks by no slots'} | ${at('12:00')} | ${undefined}                  | ${LISTED}    | ${'ASAP'}      | ${'ASAP'}                     | ${'asap'}
  ${'nobody chose, and the restaurant has no times'}   | ${at('12:00')} | ${undefined}                  | ${[]}        | ${undefined}   | ${'ASAP'}                     | ${'missing'}
  ${'a scheduled time is offered, in another writing'} | ${at('12:00')} | ${'2026-06-12T18:15:00.000Z'} | ${LISTED}    | ${at('12:15')} | ${'2026-06-12T18:15:00.000Z'} | ${'scheduled'}
  ${'a scheduled time is not offered here'}            | ${at('12:00')} | ${at('13:30')}                | ${LISTED}    | ${at('12:15')} | ${at('12:15')}                | ${'lost'}
  ${'a scheduled time has passed'}                     | ${at('13:15')} | ${at('13:15')}                | ${LISTED}    | ${undefined}   | ${at('12:00', '14')}          | ${'lost'}
  ${'a scheduled time stays while times are loading'}  | ${at('12:00')} | ${at('13:30')}                | ${undefined} | ${'ASAP'}      | ${at('13:30')}                | ${'scheduled'}
  ${'a closed restaurant keeps its scheduled time'}    | ${at('05:00')} | ${at('13:15')}                | ${LISTED}    | ${undefined}   | ${at('13:15')}                | ${'scheduled'}
`('$situation: $status at $time', ({ now, time, status, ...facts }) => {
  expect(resolveOrderTime({ ...facts, now: Date.parse(now) })).toMatchObject({ time, status });
});
