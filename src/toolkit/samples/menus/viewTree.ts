/** Lists the names of an element's views, indented by depth. Their texts and values are left out. */
export function viewTree(element: Element, indent = ''): string {
  // An element's last class is the name of its view.
  const name = [...element.classList].at(-1);
  const parts = [...element.children].map((child) => viewTree(child, name ? `${indent}  ` : indent));
  return [name && indent + name, ...parts].filter(Boolean).join('\n');
}
