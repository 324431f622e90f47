export type Page = { page?: number | undefined; rpp?: number | undefined };

/** One page of a list with its paging record; without a page number the whole list. */
export function paginate<Item>(items: Item[], { page, rpp = 20 }: Page) {
  const size = page === undefined ? Math.max(1, items.length) : rpp;
  const current = page ?? 1;
  const pages = Math.max(1, Math.ceil(items.length / size));
  return {
    items: items.slice((current - 1) * size, current * size),
    pagination: {
      current_page: current,
      next_page: current < pages ? current + 1 : null,
      previous_page: current > 1 ? current - 1 : null,
      total_pages: pages,
      per_page: size,
      total_entries: items.length,
    },
  };
}
