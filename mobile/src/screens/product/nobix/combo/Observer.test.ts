import { Observer } from './Observer';

test('a subscriber that is removed during an emission still gets that value, but no later one', () => {
  const observer = new Observer<number>();
  const received: number[] = [];
  observer.subscribe(() => unsubscribe());
  const unsubscribe = observer.subscribe((value) => received.push(value));

  observer.emit(1);
  observer.emit(2);

  expect(received).toEqual([1]);
});
