/** What makes a browser start sooner. A phone's styles are plain records, and its engine reads modules as they are. */
export {};
