export function createEmitter<Event = void>() {
  const listeners = new Set<(event: Event) => void>();
  return {
    subscribe(listener: (event: Event) => void): () => void {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    emit(event: Event): void {
      for (const listener of [...listeners]) listener(event);
    },
  };
}
