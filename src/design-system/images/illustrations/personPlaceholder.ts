/** Placeholder for a photo, at any size. It fills its square. */
export const personPlaceholder =
  '<svg xmlns="http://www.w3.org/2000/svg" width="40" height="40" viewBox="0 0 40 40"><path d="M0 0h40v40H0z" fill="#e8e8f0"/><circle cx="20" cy="15.5" r="6.5" fill="#9595a2"/><path d="M6 40c0-9 6-14.5 14-14.500S34 31 34 40z" fill="#9595a2"/></svg>';
