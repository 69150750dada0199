// Names and texts stand in plain tables: a line for each row, cells between ' | ', the columns named once.
type Words<Text extends string> = Text extends `${infer First} ${infer Rest}` ? First | Words<Rest> : Text;

export function table<Columns extends string>(columns: Columns, text: string) {
  const names = columns.split(' ');
  return text
    .trim()
    .split('\n')
    .map(line => {
      const cells = line.split(' | ').map(cell => cell.trim());
      if (cells.length !== names.length) throw new Error(`${cells.length} cells for '${columns}': ${line}`);
      return Object.fromEntries(names.map((name, i) => [name, cells[i]])) as Record<Words<Columns>, string>;
    });
}
