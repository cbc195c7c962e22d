import { KivText } from '@/components/card/KivText';
import { KivSimpleTimer } from '@/components/timer/KivSimpleTimer';
import type { Special } from '../replies';
import type { SpecialState } from '../states';

/**
 * The time that an offer has left. At zero it reloads the offers, once. An offer that the panel sends
 * as already ended reloads nothing.
 */
export function Countdown({ offer, offers }: { offer: Special; offers: SpecialState }) {
  const reload = offer.timer > 0 ? () => offers.onOfferEnd() : undefined;
  return (
    <KivText look="subtitle">
      <b>
        <KivSimpleTimer end={offer.endsAt} onEnd={reload} />
      </b>
    </KivText>
  );
}
