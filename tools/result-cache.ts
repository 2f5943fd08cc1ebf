/** The cached result for each name, with the sources that it was made from. */
const cache = new Map<string, { sources: readonly object[]; result: unknown }>();

/**
 * Caches the result of `make` until one of its sources is replaced, because some results are made from two
 * hundred lessons. An edited lesson is loaded as a new object, so the cache is never outdated.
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
