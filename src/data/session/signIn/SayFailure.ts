/** Shows a failure on the screen. `title` is used when the service has sent no text. */
export type SayFailure = (failure: unknown, fallback?: { title: string }) => void;
