const TIMEOUT_MS = 10_000;

/** Rejects on an error status and after `TIMEOUT_MS`. */
export async function fetchJson<Answer>(url: string): Promise<Answer> {
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), TIMEOUT_MS);
  try {
    const response = await fetch(url, { signal: request.signal });
    if (!response.ok) throw new Error(`Request failed with status ${response.status}`);
    return await response.json();
  } finally {
    clearTimeout(timer);
  }
}
