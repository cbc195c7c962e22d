import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import type { ReactNode } from 'react';
import { KivText } from '@/components/card/KivText';
import { KivIcon } from '@/components/image/KivIcon';
import { KivImageNetwork } from '@/components/image/KivImage';
import { useDesign, useTextColor } from '@/core/design/DesignContext';
import styles from './Notice.module.css';

interface NoticeProps {
  /** The picture that the shop's owner chose; `icon` stands in if there is none. */
  image: string;
  icon: IconDefinition;
  text: string;
  children?: ReactNode;
}

/** A picture and one sentence in the middle of an otherwise empty page. */
export function Notice({ image, icon, text, children }: NoticeProps) {
  const { main, panel } = useDesign();
  const color = useTextColor(main.accentColor);
  return (
    <div className={styles.notice}>
      <span className={image ? styles.picture : styles.icon} style={{ color }}>
        {image ? <KivImageNetwork src={image} eager /> : <KivIcon icon={icon} size={52} />}
      </span>
      <KivText look="title" options={panel}>
        {text}
      </KivText>
      {children}
    </div>
  );
}
