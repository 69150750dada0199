const SECRET = /((?:token|password)"?[=:]"?)[^"&,}]+/gi;

/** An address or a JSON text as it may be logged: without tokens and passwords. */
export const mask = (text: string) => text.replace(SECRET, '$1***');
