/** An event emitter for one kind of event. */
export class Signal<Arguments extends unknown[] = []> {
  private readonly listeners = new Set<(...values: Arguments) => void>();

  /**
   * An arrow function, so it can be passed on without its signal.
   */
  add = (listener: (...values: Arguments) => void): (() => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  emit(...values: Arguments): void {
    // The copy keeps listeners added during the emit from running in it.
    for (const listener of [...this.listeners]) listener(...values);
  }
}
