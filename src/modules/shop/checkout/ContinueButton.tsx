import type { ComponentProps } from 'react';
import { KivButton } from '@/components/button/KivButton';
import { useDesign } from '@/core/design/DesignContext';
import styles from './checkout.module.css';

/** The button at the foot of each step of the checkout. */
export function ContinueButton(props: Omit<ComponentProps<typeof KivButton>, 'children'>) {
  const { fab } = useDesign();
  return (
    <div className={styles.foot}>
      <KivButton options={fab} wide {...props}>
        ادامه فرایند خرید
      </KivButton>
    </div>
  );
}
