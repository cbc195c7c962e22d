import glyphs from './glyphs.json';
import styles from './NamedGlyph.module.css';

/** The panel's icon names are those of Font Awesome 4.7, with "_" for "-". */
const glyphByName = new Map(Object.entries(glyphs));

export default function NamedGlyph({ name, size }: { name: string; size: number }) {
  return (
    <span className={styles.glyph} style={{ fontSize: size }}>
      {glyphByName.get(name)}
    </span>
  );
}
