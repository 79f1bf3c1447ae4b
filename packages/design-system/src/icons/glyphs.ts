/*
 * Builds the icon components from SVG path data when the module loads. Shapes used more than once
 * are constants, some of them joined to other paths as strings. They have to stand above the icons
 * that use them, because the calls run from top to bottom. In the paths a capital letter takes
 * absolute coordinates and a small one steps on from the last point.
 */
import { STAR_COLOR } from '../theme/looks';
import { theme } from '../theme/theme';
import { createIcon, disc } from './icon';

/**
 * Serves as outline and as filling, so that HeartIcon and HeartStrokeIcon have the same contour.
 */
const heart = 'M12 20.2 4.6 12.7a4.85 4.85 0 0 1 6.9-6.8l.5.5.5-.5a4.85 4.85 0 0 1 6.9 6.8z';
/**
 * Goes into `line` paths, while the larger `plate` is filled and carries a sign.
 */
const circle = disc(12, 12, 8.6);
const plate = disc(12, 12, 9.5);
/**
 * Starts on the edge x = 15.1 and comes back to it at y = 17.4. ExpressDeliveryIcon and TruckIcon
 * draw their bodies up to that edge, so a change to it concerns all three. Its own `M` lets it
 * follow any other path.
 */
const cab = 'M15.1 9.6h3.2c.3 0 .6.2.8.4l2.2 3.1c.1.2.2.4.2.7v2.6a1 1 0 0 1-1 1h-5.4';

// Arrows and signs: bare strokes.
export const AngleDownIcon = createIcon({ line: 'M5.5 8.9 12 15.4l6.5-6.5' });
/**
 * AngleDownIcon mirrored at y = 12: its heights 8.9 and 15.4 become 24 - 8.9 = 15.1 and 24 - 15.4
 * = 8.6.
 */
export const AngleUpIcon = createIcon({ line: 'M5.5 15.1 12 8.6l6.5 6.5' });
export const AngleLeftIcon = createIcon({ line: 'M15.1 5.5 8.6 12l6.5 6.5' });
export const AngleRightIcon = createIcon({ line: 'M8.9 5.5l6.5 6.5-6.5 6.5' });
/**
 * The shaft runs from 3.9 to 3.9 + 16.2 = 20.1, where the head has its tip: 13.9 + 6.2 = 20.1.
 */
export const ArrowRightIcon = createIcon({ line: 'M3.9 12h16.2M13.9 5.8l6.2 6.2-6.2 6.2' });
export const ArrowUpLeftIcon = createIcon({ line: 'M18 18 6.2 6.2M6.2 14.2V6.2h8' });
export const QuadArrowUpRightIcon = createIcon({
  line: 'M10.2 5H5.2a1.2 1.2 0 0 0-1.2 1.2v12.6A1.2 1.2 0 0 0 5.2 20h12.6a1.2 1.2 0 0 0 1.2-1.2v-5M14 3.9h6.1V10M20.1 3.9l-9 9',
});
export const CheckIcon = createIcon({ line: 'M4.2 12.6l5 5L19.8 6.6' });
export const CrossIcon = createIcon({ line: 'M5.4 5.4l13.2 13.2M18.6 5.4 5.4 18.6' });
export const PlusIcon = createIcon({ line: 'M12 4v16M4 12h16' });

// States: solid discs with a sign.
export const CheckCircleIcon = createIcon({ solid: plate, sign: 'M7.6 12.4l3 3 5.8-6.3' });
export const CrossCircleIcon = createIcon({ solid: plate, sign: 'M8.9 8.9l6.2 6.2M15.1 8.9l-6.2 6.2' });
/**
 * The dot is a stroke just 0.1 long, so its size comes from the stroke width.
 */
export const ExclamationCircleIcon = createIcon({ solid: plate, sign: 'M12 7.2v5.6M12 16.6v.1' });
export const InfoIcon = createIcon({ solid: plate, sign: 'M12 7.4v.1M12 11.2v5.6' });
export const QuestionCircleIcon = createIcon({
  solid: plate,
  sign: 'M9.3 9.6a2.7 2.7 0 1 1 4.3 2.2c-.9.7-1.6 1.2-1.6 2.1M12 17.1v.1',
});
/**
 * Runs from (10.2, 8.6) down to y = 15.4 and on to the tip at (15.6, 12). PlayIcon uses it as
 * cut-out and as sign, so the two have the same contour.
 */
const triangle = 'M10.2 8.6v6.8l5.4-3.4z';
export const PlayIcon = createIcon({ solid: plate, cutOut: triangle, sign: triangle });
export const InfoStrokeIcon = createIcon({ line: `${circle}M12 11.2v5.2`, solid: disc(12, 8, 1.15) });
export const ClockIcon = createIcon({ line: `${circle}M12 6.9v5.3l3.3 1.9` });

// Things: outlines with one solid part.
export const BarcodeIcon = createIcon({
  line: 'M3.4 7.6V5.4a2 2 0 0 1 2-2h2.2M16.4 3.4h2.2a2 2 0 0 1 2 2v2.2M20.6 16.4v2.2a2 2 0 0 1-2 2h-2.2M7.6 20.6H5.4a2 2 0 0 1-2-2v-2.2',
  solid: 'M7 7.5h1.7v9H7zM10.2 7.5h2.6v9h-2.6zM14 7.5h1v9h-1zM16.2 7.5h1v9h-1z',
});
export const CartIcon = createIcon({
  line: 'M2.6 3.9h2.1a1 1 0 0 1 1 .8l2.1 11a1.4 1.4 0 0 0 1.4 1.1h9M6.2 7.5h14a1 1 0 0 1 1 1.3l-1.3 4.1a1 1 0 0 1-1 .7H7.4',
  solid: disc(9.8, 20.2, 1.6) + disc(17.4, 20.2, 1.6),
});
export const CatHeadIcon = createIcon({
  line: 'M4.6 4.2l4.2 2.6a9.6 9.6 0 0 1 6.4 0l4.2-2.6v9.4c0 3.9-3.3 6.6-7.4 6.6s-7.4-2.7-7.4-6.6zM9 11.6v.8M15 11.6v.8',
  solid: 'M10.4 14.6h3.2L12 16.6z',
});
export const ControlsIcon = createIcon({
  line: 'M3.4 7.5h17.2M3.4 16.5h17.2',
  solid: disc(14, 7.5, 2.8) + disc(9.6, 16.5, 2.8),
});
export const CopyIcon = createIcon({
  line:
    'M5.6 15.6H4.9a1.2 1.2 0 0 1-1.2-1.2V4.9c0-.7.5-1.2 1.2-1.2h9.5c.7 0 1.2.5 1.2 1.2v.7' +
    'M9.3 8.4h10a1.2 1.2 0 0 1 1.2 1.2v10a1.2 1.2 0 0 1-1.2 1.2h-10a1.2 1.2 0 0 1-1.2-1.2v-10a1.2 1.2 0 0 1 1.2-1.2z',
  solid: 'M11.5 12h5.6v2.2h-5.6z',
});
export const ExpressDeliveryIcon = createIcon({
  line: `M9.6 5.4h4.5a1 1 0 0 1 1 1v11H4.6M2.6 8.9h4.9M3.8 13.1h4.6${cab}`,
  solid: disc(9, 17.4, 2.1) + disc(18, 17.4, 2.1),
});
/**
 * The blank at the start of the second and third piece belongs to the path: without it 'L19' and
 * '17.3' would run together as 1917.3.
 */
export const GearIcon = createIcon({
  line:
    'M10.4 5.3L10.8 3.3L13.2 3.3L13.6 5.3L15.6 6.1L17.3 5L19 6.7L17.9 8.4L18.7 10.4L20.7 10.8L20.7 13.2L18.7 13.6L17.9 15.6L19' +
    ' 17.3L17.3 19L15.6 17.9L13.6 18.7L13.2 20.7L10.8 20.7L10.4 18.7L8.4 17.9L6.7 19L5 17.3L6.1 15.6L5.3 13.6L3.3 13.2L3.3' +
    ' 10.8L5.3 10.4L6.1 8.4L5 6.7L6.7 5L8.4 6.1z',
  solid: disc(12, 12, 2.3),
});
export const GiftCardIcon = createIcon({
  line: 'M4 4.9h16a1.2 1.2 0 0 1 1.2 1.2v11.8a1.2 1.2 0 0 1-1.2 1.2H4a1.2 1.2 0 0 1-1.2-1.2V6.1A1.2 1.2 0 0 1 4 4.9zM2.8 13.7h18.4M9 13.7v5.4',
  solid:
    'M9 13.7c-.2-2-1.3-4-2.8-4.4-1.4-.3-2.2.8-1.9 2 .4 1.6 2.4 2.4 4.7 2.4zM9 13.7c.2-2 1.3-4 2.8-4.4 1.4-.3 2.2.8 1.9 2-.4 1.6-2.4 2.4-4.7 2.4z',
});
export const GiftIcon = createIcon({
  line:
    'M3.4 8.2h17.2v3.2H3.4zM4.9 11.4v8a1 1 0 0 0 1 1h12.2a1 1 0 0 0 1-1v-8' +
    'M12 8.2C11.4 5.5 9.9 3.3 8.3 3.7 6.7 4.2 6.9 7.2 12 8.2c5.1-1 5.3-4 3.7-4.5-1.6-.4-3.1 1.8-3.7 4.5z',
  solid: 'M10.4 8.2h3.2v12.2h-3.2z',
});
/**
 * Passes a colour as second argument, as StarIcon does; the other icons leave it out.
 */
export const HeartIcon = createIcon({ solid: heart, line: heart }, theme.palette.color8.hex);
export const HeartStrokeIcon = createIcon({ line: heart });
export const MapsMarkerHeartIcon = createIcon({
  line: 'M12 21.2c-2.5-2.8-7-7.3-7-11.4a7 7 0 0 1 14 0c0 4.1-4.5 8.6-7 11.4z',
  solid: 'M12 13.2l-3-3.1A1.95 1.95 0 0 1 11.8 7.4l.2.2.2-.2A1.95 1.95 0 0 1 15 10.1z',
});
export const PackageCloseIcon = createIcon({
  line: 'M6.4 3.9h11.2l3 4.7v10.5a1 1 0 0 1-1 1H4.4a1 1 0 0 1-1-1V8.6zM3.4 8.6h17.2',
  solid: 'M10.1 3.9h3.8v9.4L12 11.7l-1.9 1.6z',
});
export const PackageOpenIcon = createIcon({
  line: 'M4.8 10.9v8a1.2 1.2 0 0 0 1.2 1.2h12a1.2 1.2 0 0 0 1.2-1.2v-8M2.8 5.9 12 8.6l-7.2 2.3zM21.2 5.9 12 8.6l7.2 2.3z',
  solid: 'M13.2 14.2h3.6v3.4h-3.6z',
});
export const PaperBagIcon = createIcon({
  line: 'M5.5 8h13l.9 11.4a1 1 0 0 1-1 1.1H5.6a1 1 0 0 1-1-1.1ZM8.75 10.5V6.75a3.25 3.25 0 0 1 6.5 0v3.75',
  solid: 'M8.5 13.75h7v3.5h-7z',
});
/**
 * The filled end repeats the outline from the corner (16.4, 4.5), which it reaches as 14 + 2.4 and
 * 6.9 - 2.4. A change to that end has to be made in both paths.
 */
export const PencilIcon = createIcon({
  line: 'M3.7 20.3l1-4.1L16.4 4.5a1.9 1.9 0 0 1 2.7 0l.4.4a1.9 1.9 0 0 1 0 2.7L7.8 19.3z',
  solid: 'M14 6.9l2.4-2.4a1.9 1.9 0 0 1 2.7 0l.4.4a1.9 1.9 0 0 1 0 2.7L17.1 10z',
});
export const ProductsIcon = createIcon({
  line:
    'M5.9 6.8V4.3c0-.3.2-.5.5-.5h2.2c.3 0 .5.2.5.5v2.5c0 1.5 3.3 2 3.3 5.1v7.7a1 1 0 0 1-1 1H3.6a1 1 0 0 1-1-1v-7.7c0-3.1 3.3-3.6' +
    ' 3.3-5.1zM5.9 6.8h3.2M14.6 10.5h6.8v2.8h-6.8zM20.6 13.3v6.3a1 1 0 0 1-1 1h-4.2',
  solid: 'M2.6 13h9.8v3.5H2.6z',
});
/**
 * The first three filled squares are centred in the three frames: 3.8 + 6.3 / 2 = 6.95, and 5.95 +
 * 2 / 2 = 6.95.
 */
export const QrCodeIcon = createIcon({
  line: 'M3.8 3.8h6.3v6.3H3.8zM13.9 3.8h6.3v6.3h-6.3zM3.8 13.9h6.3v6.3H3.8z',
  solid:
    'M5.95 5.95h2v2h-2zM16.05 5.95h2v2h-2zM5.95 16.05h2v2h-2zM13 13h3v3h-3zM18.1 13h3v3h-3zM13 18.1h3v3h-3zM18.1 18.1h3v3h-3z',
});
export const SearchIcon = createIcon({ line: `${disc(10.5, 10.5, 7.1)}M15.6 15.6l5 5` });
/**
 * The discs lie on the start, the bend and the end of the line: (18, 5.6), (6, 12) and (18, 18.4).
 */
export const ShareIcon = createIcon({
  line: 'M18 5.6 6 12l12 6.4',
  solid: disc(18, 5.6, 2.6) + disc(6, 12, 2.6) + disc(18, 18.4, 2.6),
});
const star = 'M12 3.6l2.6 5.3 5.8.8-4.2 4.1 1 5.8L12 16.9l-5.2 2.7 1-5.8-4.2-4.1 5.8-.8z';
export const StarIcon = createIcon({ solid: star, line: star }, STAR_COLOR);
export const StoreIcon = createIcon({
  line: 'M5.5 3.6h13l2.6 5.7a3.03 3.03 0 0 1-6.06 0 3.03 3.03 0 0 1-6.06 0 3.03 3.03 0 0 1-6.06 0zM4.6 12.2v7.2a1 1 0 0 0 1 1h12.8a1 1 0 0 0 1-1v-7.2',
  solid: 'M9.6 20.4v-5a1 1 0 0 1 1-1h2.8a1 1 0 0 1 1 1v5z',
});
/**
 * The wheels are centred on the lower edge, y = 17.4, which body and cab share.
 */
export const TruckIcon = createIcon({
  line: `M15.1 17.4V6.4a1 1 0 0 0-1-1H3.9a1 1 0 0 0-1 1v10a1 1 0 0 0 1 1h11.2${cab}`,
  solid: disc(8, 17.4, 2.1) + disc(18, 17.4, 2.1),
});
export const UserIcon = createIcon({
  line: 'M4.4 20.2c0-3.7 3.4-6.5 7.6-6.5s7.6 2.8 7.6 6.5z',
  solid: disc(12, 7.3, 3.9),
});
/**
 * The head is as large as in UserIcon but stands at 9.8 instead of 12, which leaves room on the
 * right for the tick.
 */
export const UserCheckIcon = createIcon({
  line: 'M2.7 20.2c0-3.7 3.1-6.5 7.1-6.5s7.1 2.8 7.1 6.5zM16.3 9.3l2 2 3.3-3.9',
  solid: disc(9.8, 7.3, 3.9),
});
