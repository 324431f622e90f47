/** How the screen tells of a failure; `title` stands in for the service's own text. */
export type SayFailure = (failure: unknown, fallback?: { title: string }) => void;
