/** The names of an element's views below each other, each indented below the one around it, and nothing of what they show. */
export function viewTree(element: Element, indent = ''): string {
  // The last class is that of the view itself.
  const name = [...element.classList].at(-1);
  const parts = [...element.children].map((child) => viewTree(child, name ? `${indent}  ` : indent));
  return [name && indent + name, ...parts].filter(Boolean).join('\n');
}
