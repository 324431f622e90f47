export type Pdf = {
  /** Renders HTML as a PDF in the cache and returns its path. Sizes are in points. */
  fromHtml: (
    html: string,
    options: { fileName: string; width: number; height: number },
  ) => Promise<string>;
};
