// What runs inside the page: each function is handed over as text, and finds the game in `window`.

/** every text that can be seen, with its node's name and its place in design pixels from the middle */
export function words() {
  const { scene } = window.game,
    found = [];
  const walk = node => {
    if (!node.active || node.opacity < 30) return;
    const [x, y] = node.toScene(0, 0),
      isSeen = Math.abs(x) < scene.root.w / 2 && Math.abs(y) < scene.root.h / 2;
    for (const { text } of node.components)
      if (isSeen && text && typeof text === 'string')
        found.push(
          `${node.name}: ${text.replace(/<[^>]*>/g, '').slice(0, 80)} @${Math.round(x)},${Math.round(y)}`,
        );
    node.children.forEach(walk);
  };
  walk(scene.root);
  return found;
}

/** where the front-most node of this name is, in the page's pixels; `behind` counts back from it */
export function placeOfNode([name, behind]) {
  const { scene, canvas } = window.game,
    found = [];
  const walk = node => {
    if (!node.active) return;
    if (node.name === name) found.push(node);
    node.children.forEach(walk);
  };
  walk(scene.root);
  const node = found.at(-1 - behind);
  if (!node) return null;
  const [x, y] = node.toScene(node.w * (0.5 - node.ax), node.h * (0.5 - node.ay)),
    { left, top, width, height } = canvas.getBoundingClientRect();
  return { x: left + (0.5 + x / scene.root.w) * width, y: top + (0.5 - y / scene.root.h) * height };
}

/** the nodes below the last one of this name, with their components and texts */
export function tree([name, depth]) {
  let start;
  const find = node => {
    if (node.name === name) start = node;
    node.children.forEach(find);
  };
  find(window.game.scene.root);
  const lines = [];
  const walk = (node, level) => {
    const parts = node.components.map(
      part => part.constructor.name + (typeof part.text === 'string' ? `“${part.text.slice(0, 30)}”` : ''),
    );
    lines.push(`${'  '.repeat(level)}${node.name}${node.active ? '' : ' (hidden)'} ${parts.join(', ')}`);
    if (level < depth) node.children.forEach(kid => walk(kid, level + 1));
  };
  if (start) walk(start, 0);
  return lines.join('\n');
}

export async function openScreen([name, args]) {
  const { uiManager, UIID } = await window.lab();
  uiManager.open(UIID[name], args);
}
export async function closeScreen(name) {
  const { uiManager, UIID } = await window.lab();
  uiManager.close(UIID[name]);
}
export async function openScreens() {
  const { uiManager, UIID } = await window.lab();
  return Object.keys(UIID).filter(name => isNaN(name) && uiManager.getUI(UIID[name])?.node?.shown);
}

export async function faults() {
  const { check, unreadable } = await window.lab(),
    { scene } = window.game;
  return [...check(scene), ...(await unreadable(scene))];
}
