/** Returns the file extension of a URL, with its dot, or an empty string. */
export function extensionOf(address: string): string {
  const [whole = ''] = address.split(/[?#]/);
  const path = whole.replace(/^\w+:\/\/[^/]*/, '');
  return /\.[a-z0-9]{1,8}$/i.exec(path)?.[0] ?? '';
}

/**
 * Builds a safe file name from untrusted text: no path separators and no leading dots, nor the "#"
 * and "%" that Android's download manager would read as parts of a URL.
 */
export function fileName(id: string, extension = ''): string {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are invalid in file names.
  const plain = id.replace(/[/\\:*?"<>|#%\u0000-\u001f]/g, '').replace(/^\.+/, '');
  return (plain.slice(0, 100) || 'file') + extension;
}

/** Sanitises a full file name. It keeps the extension, from which the phone infers the type. */
export function safeName(name: string): string {
  const extension = /\.[a-z0-9]{1,8}$/i.exec(name)?.[0] ?? '';
  return fileName(name.slice(0, name.length - extension.length), extension);
}

/** Returns the sanitised file name of a URL. */
export function nameAt(address: string): string {
  const [path = ''] = address.split(/[?#]/);
  const name = path.slice(path.lastIndexOf('/') + 1);
  try {
    return safeName(decodeURIComponent(name));
  } catch {
    return safeName(name);
  }
}
