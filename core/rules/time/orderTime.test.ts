import { orderTime } from './orderTime';

const at = (time: string, day = '12') => `2026-06-${day}T${time}:00-05:00`;
/** The restaurant's times as it lists them at noon on the 12th: today's, and those of the 14th. */
const LISTED = [at('12:15'), at('13:15'), at('12:00', '14')];

test.each`
  situation                                            | now            | scheduled                     | offered                | isOpen   | time                          | status
  ${'nobody chose'}                                    | ${at('12:00')} | ${undefined}                  | ${LISTED}              | ${true}  | ${at('12:15')}                | ${'asap'}
  ${'nobody chose, and an hour has passed'}            | ${at('13:00')} | ${undefined}                  | ${LISTED}              | ${true}  | ${at('13:15')}                | ${'asap'}
  ${'nobody chose, and today has no time left'}        | ${at('13:15')} | ${undefined}                  | ${LISTED}              | ${true}  | ${at('12:00', '14')}          | ${'missing'}
  ${'nobody chose, before the opening'}                | ${at('05:00')} | ${undefined}                  | ${LISTED}              | ${false} | ${at('12:15')}                | ${'missing'}
  ${'nobody chose, shortly before midnight'}           | ${at('23:55')} | ${undefined}                  | ${[at('00:05', '13')]} | ${true}  | ${at('00:05', '13')}          | ${'asap'}
  ${'nobody chose, and the times are still loading'}   | ${at('12:00')} | ${undefined}                  | ${undefined}           | ${true}  | ${'ASAP'}                     | ${'asap'}
  ${'nobody chose, and the restaurant has no times'}   | ${at('12:00')} | ${undefined}                  | ${[]}                  | ${true}  | ${'ASAP'}                     | ${'missing'}
  ${'a scheduled time is offered, in another writing'} | ${at('12:00')} | ${'2026-06-12T18:15:00.000Z'} | ${LISTED}              | ${true}  | ${'2026-06-12T18:15:00.000Z'} | ${'scheduled'}
  ${'a scheduled time is not offered here'}            | ${at('12:00')} | ${at('13:30')}                | ${LISTED}              | ${true}  | ${at('12:15')}                | ${'lost'}
  ${'a scheduled time has passed'}                     | ${at('13:15')} | ${at('13:15')}                | ${LISTED}              | ${true}  | ${at('12:00', '14')}          | ${'lost'}
  ${'a scheduled time stays while times are loading'}  | ${at('12:00')} | ${at('13:30')}                | ${undefined}           | ${true}  | ${at('13:30')}                | ${'scheduled'}
  ${'a closed restaurant keeps its scheduled time'}    | ${at('05:00')} | ${at('13:15')}                | ${LISTED}              | ${false} | ${at('13:15')}                | ${'scheduled'}
`('$situation: $status at $time', ({ now, time, status, ...facts }) => {
  const result = orderTime({ ...facts, zone: 'America/Chicago', now: Date.parse(now) });
  expect(result).toMatchObject({ time, status });
});
