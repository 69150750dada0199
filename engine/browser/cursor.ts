import { Button, EditBox, List, type Node } from '..';

/** what the mouse shows over the node that it would touch */
export function cursorOver(touched: Node | null) {
  for (let node = touched; node; node = node.parent)
    for (const part of node.components) {
      if (!part.enabled) continue;
      if (part instanceof EditBox) return 'text';
      if (part instanceof Button && !part.idle) return 'pointer';
      if (part instanceof List && part.onSelect && node !== touched) return 'pointer';
    }
  return '';
}
