/** What was made, and of what. */
const known = new Map<string, { sources: readonly object[]; made: unknown }>();

/**
 * Makes something once, and again only when one of its sources is another: some things are made of two hundred lessons.
 * An edited lesson is another source, so nothing here grows old.
 */
export function cachedBySources<Source extends object, Made>(
  name: string,
  sources: readonly Source[],
  make: (sources: readonly Source[]) => Made,
): Made {
  const last = known.get(name);
  if (last?.sources.length === sources.length && last.sources.every((one, at) => one === sources[at]))
    return last.made as Made;
  const made = make(sources);
  known.set(name, { sources, made });
  return made;
}
