type Subscriber<Value> = (value: Value) => void;

export class Observer<Value> {
  // Replaced, never changed in place: an emission under way keeps the list that it started with.
  subscribers: readonly Subscriber<Value>[] = [];

  subscribe(subscriber: Subscriber<Value>): () => void {
    this.subscribers = [...this.subscribers, subscriber];
    return () => this.unsubscribe(subscriber);
  }

  unsubscribe(subscriber: Subscriber<Value>): void {
    this.subscribers = this.subscribers.filter((other) => other !== subscriber);
  }

  emit(value: Value): void {
    for (const subscriber of this.subscribers) subscriber(value);
  }
}
