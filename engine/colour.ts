/** a colour in the form that the screen takes; tables and texts leave out the '#', or have blanks around it */
export function colour(text: string) {
  const plain = text.trim();
  return /^([0-9a-f]{3}|[0-9a-f]{6}|[0-9a-f]{8})$/i.test(plain) ? '#' + plain : plain;
}
