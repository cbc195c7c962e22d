/*
 * Provides the shelf of basic samples: app bars, the side menu, images, loaders, error states and
 * snack bars. Static samples are plain elements created when the module loads, while overlays and
 * snack bars wait behind an `Opener` until they are asked for. States that normally depend on a
 * server are imitated with fixed data, so they can be looked at without one.
 */
import { faBars, faBookmark, faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons';
import { KivIconButton } from '@/components/button/KivIconButton';
import { KivImageAssets, KivImageNetwork } from '@/components/image/KivImage';
import { PreLoader } from '@/components/loader/PreLoader';
import { openOverlay } from '@/components/overlay/openOverlay';
import { FixedAppBar } from '@/components/page/FixedAppBar';
import { PullToRefresh } from '@/components/page/PullToRefresh';
import { KivErrorWithImage } from '@/components/status/KivErrorWithImage';
import { ReachEnd } from '@/components/status/ReachEnd';
import { showSnackBar } from '@/components/status/showSnackBar';
import { DesignContext, useDesign } from '@/core/design/DesignContext';
import type { Design, LoaderKind } from '@/core/design/design';
import type { StateOf } from '@/core/state/stateController';
import { BlocSubject } from '@/core/state/subject';
import { default_Blog_search_structure1 } from '@/modules/blog/skeletons';
import { SideMenu } from '@/skeletons/SideMenu';
import { Opener, photo } from './samples';
import type { Shelf } from './shelf';

/**
 * Fills in required handlers, and also makes optional controls appear, such as the retry of
 * `KivErrorWithImage`.
 */
const noop = () => {};
const loaders: LoaderKind[] = ['spinner', 'wanderingCubes', 'foldingCube', 'chasingDots'];
const row = { display: 'flex', gap: 12, padding: 12, alignItems: 'center' };

/**
 * Each loader gets a copy of the current design in which only `loader` differs. `PreLoader` takes
 * its animation from the context, so the rest of the chosen skeleton still applies.
 */
function Loaders() {
  const design = useDesign();
  return (
    <div style={row}>
      {loaders.map((loader) => (
        <DesignContext key={loader} value={{ ...design, loader }}>
          <PreLoader />
        </DesignContext>
      ))}
    </div>
  );
}

/**
 * Stands in for a list controller whose first page is ready but whose next page failed, the state
 * in which `ReachEnd` has to offer another try.
 */
const failedList = {
  subject: new BlocSubject<StateOf<unknown>>({ status: 'ready', resData: [], paging: 'failed' }),
  // Resolves without touching `subject`, so the failed state stays on show after a retry.
  getNextPage: async () => {},
};

const sand = default_Blog_search_structure1.frame;

/**
 * The design is passed in because the overlay is opened from an event handler, where hooks can't
 * be called.
 */
const openSandMenu = (design: Design) =>
  openOverlay(design, ({ close }) => <SideMenu frame={sand} close={close} />);

const bar = { backgroundColor: 0xff048b9c };

/**
 * The keys of `parts` become the headings in the gallery, so they have to be unique. In the
 * refresh sample, `setTimeout` hands `false` to `done` after 1500 ms, which makes the promise
 * resolve to `false` rather than reject. Of the network images, the third has an empty address and
 * the fourth a path meant to fail, which shows both fallbacks beside two loaded pictures.
 */
export default {
  name: 'basics',
  parts: {
    'FixedAppBar: title, actions': (
      <FixedAppBar
        {...bar}
        title="تازه‌ترین مطالب"
        actions={
          <>
            <KivIconButton icon={faBars} label="منو" onClick={noop} />
            <KivIconButton icon={faMagnifyingGlass} label="جستجو" onClick={noop} />
          </>
        }
      />
    ),
    'FixedAppBar: long title': (
      <FixedAppBar
        {...bar}
        title="یک عنوان بسیار بلند که در نوار بالای صفحه جا نمی‌شود"
        actions={<KivIconButton icon={faBookmark} label="نشان‌ها" onClick={noop} />}
      />
    ),
    'FixedAppBar: title at the start': (
      <FixedAppBar {...bar} title="سرگرمی" centerTitle={false} elevation={0} />
    ),
    SideMenu: <Opener open={openSandMenu} />,
    'KivImageNetwork: loaded, round, no address, failed': (
      <div style={row}>
        <KivImageNetwork src={photo(1)} width={72} height={72} borderRadius={8} />
        <KivImageNetwork src={photo(2)} width={72} height={72} borderRadius={36} />
        <KivImageNetwork src="" width={72} height={72} borderRadius={8} />
        <KivImageNetwork src="/missing.jpg" width={72} height={72} borderRadius={8} />
      </div>
    ),
    KivImageAssets: (
      <div style={row}>
        <KivImageAssets src="assets/icon/M3.png" width={72} height={72} borderRadius={8} />
      </div>
    ),
    'PreLoader: the four animations': <Loaders />,
    'KivErrorWithImage: with retry': (
      <KivErrorWithImage message="خطا! لطفا دوباره تلاش کنید." onRetry={noop} />
    ),
    'KivErrorWithImage: empty list': <KivErrorWithImage message="مطلبی وجود ندارد" />,
    'PullToRefresh (with touch): fails': (
      <PullToRefresh
        style={{ height: 160, border: '1px dashed' }}
        onRefresh={() => new Promise((done) => setTimeout(done, 1500, false))}
      >
        <div style={{ height: 320, padding: 16 }}>پایین بکشید</div>
      </PullToRefresh>
    ),
    'ReachEnd: the next page failed': <ReachEnd controller={failedList} />,
    showSnackBar: <Opener open={() => showSnackBar('خطا! لطفا دوباره تلاش کنید')} />,
    'showSnackBar: with a button': (
      <Opener
        open={() => showSnackBar('تصویر زمینه گوشی قرار گرفت', { button: { label: 'بستن' } })}
      />
    ),
  },
} satisfies Shelf;
