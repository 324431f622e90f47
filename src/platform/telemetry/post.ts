/**
 * Doesn't use the client's own HTTP client, because these services must not get the session's
 * headers.
 */
export async function post(
  address: string,
  body: unknown,
  headers?: Record<string, string>,
): Promise<void> {
  const answer = await fetch(address, {
    method: 'POST',
    headers: { 'content-type': 'application/json', accept: 'application/json', ...headers },
    body: JSON.stringify(body),
  });
  if (!answer.ok) throw new Error(`${new URL(address).host} answered ${answer.status}`);
}
