export type PlaceholderValues = Record<string, unknown>;

/** Puts values into `{{name}}`; a placeholder without a value of its name stays as it is. */
export function fillPlaceholders(template: string, values: PlaceholderValues): string {
  if (!template.includes('{{')) return template;
  return template.replace(/{{(\w+)}}/g, (placeholder, name: string) =>
    Object.hasOwn(values, name) ? String(values[name] ?? '') : placeholder,
  );
}
