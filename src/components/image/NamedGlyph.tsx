import variables from 'font-awesome/less/variables.less?raw';
import styles from './NamedGlyph.module.css';

/** The panel's icon names are those of this icon font, written with "_". */
const glyphs = new Map(
  Array.from(variables.matchAll(/@fa-var-([\w-]+): "\\(\w+)"/g), ([, name = '', code = '']) => [
    `fa_${name.replaceAll('-', '_')}`,
    String.fromCodePoint(Number.parseInt(code, 16)),
  ]),
);

export default function NamedGlyph({ name, size }: { name: string; size: number }) {
  return (
    <span className={styles.glyph} style={{ fontSize: size }}>
      {glyphs.get(name)}
    </span>
  );
}
