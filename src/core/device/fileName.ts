/** The extension of the file at an address, with its dot; empty if it shows none. */
export function extensionOf(address: string): string {
  const [whole = ''] = address.split(/[?#]/);
  const path = whole.replace(/^\w+:\/\/[^/]*/, '');
  return /\.[a-z0-9]{1,8}$/i.exec(path)?.[0] ?? '';
}

/** A name that stays in its folder, whatever the address or the panel made of it. */
export function fileName(id: string, extension = ''): string {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: no file system takes them.
  const plain = id.replace(/[/\\:*?"<>|\u0000-\u001f]/g, '').replace(/^\.+/, '');
  return (plain.slice(0, 100) || 'file') + extension;
}

/** The same for a whole name. It keeps its extension: the phone tells a picture by that. */
export function safeName(name: string): string {
  const extension = /\.[a-z0-9]{1,8}$/i.exec(name)?.[0] ?? '';
  return fileName(name.slice(0, name.length - extension.length), extension);
}

/** The name that a file has at its address. */
export function nameAt(address: string): string {
  const [path = ''] = address.split(/[?#]/);
  const name = path.slice(path.lastIndexOf('/') + 1);
  try {
    return safeName(decodeURIComponent(name));
  } catch {
    return safeName(name);
  }
}
