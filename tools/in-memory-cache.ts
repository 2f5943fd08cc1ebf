const cache = new Map<string, { sources: readonly object[]; result: unknown }>();

/**
 * Calls `make` again only when one of the sources was replaced. An edited lesson is loaded as a new object.
 */
export function cachedBySources<Source extends object, Result>(
  name: string,
  sources: readonly Source[],
  make: (sources: readonly Source[]) => Result,
): Result {
  const cached = cache.get(name);
  if (cached?.sources.length === sources.length && cached.sources.every((one, at) => one === sources[at]))
    return cached.result as Result;
  const result = make(sources);
  cache.set(name, { sources, result });
  return result;
}
