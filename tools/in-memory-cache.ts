const cache = new Map<string, { sources: readonly object[]; result: unknown }>();

/**
 * Returns the cached result until a source is replaced by a new object, as happens when a lesson is edited. Then calls
 * `make` again.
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
