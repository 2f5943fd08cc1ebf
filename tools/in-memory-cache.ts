const cache = new Map<string, { sources: readonly object[]; result: unknown }>();

/**
 * Returns the cached result while all sources are the same objects, and otherwise calls `make`. An edited lesson is
 * loaded as a new object.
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
