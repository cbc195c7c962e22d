/*
 * Confirms a placed order with a text, the image that `openSuccessPage` puts into the route, and a
 * button that leads home.
 */
import { faCircleCheck } from '@fortawesome/free-solid-svg-icons';
import { KivButton } from '@/components/button/KivButton';
import type { PageProps } from '@/core/router/moduleTemplate';
import { useLink } from '@/core/router/useLink';
import { settings } from '@/settings';
import { Parent } from '@/skeletons/Parent';
import { Notice } from '../parts/Notice';
import type { Shop } from '../record';
import { successText } from './completeOrder';

/** Changes nothing: anybody can open its address. `clearPaidCart` has emptied the cart. */
export default function SuccessPaymentPage({ instance, args: [image = ''] }: PageProps<Shop>) {
  const link = useLink();
  // Takes the place of this page rather than stacking the home page on top, so that going back
  // doesn't return to an order that is finished.
  const goHome = () => link(settings.homePage, { pushReplacement: true });
  return (
    <Parent skeleton={instance.skeletons.default} title={successText} hideTitle actions={null}>
      <Notice image={image} icon={faCircleCheck} text={successText}>
        <KivButton onTap={goHome}>بازگشت به صفحه اصلی</KivButton>
      </Notice>
    </Parent>
  );
}
