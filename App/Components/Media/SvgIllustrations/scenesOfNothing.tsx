/*
 * Composes the scenes for empty places and searches without a match, plus a filled cart, and
 * exports them under their component names for lookup. Each one takes no props, starts with the
 * backdrop and paints from back to front on the 320 x 200 canvas. Two of them share a cart frame
 * and differ in what they put into it. Where a part accepts children, they are positioned from
 * that part's origin, while the rest is placed in scene coordinates.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Backdrop, Badge, Cloud, Envelope, Lines, Magnifier, Page, Paper, Picture, Plant, PlayMark, Shadow } from './parts';
import { Person } from './people';
import { useTones } from './tones';

/**
 * Children are painted before the basket, so whatever reaches below its upper edge at 88 is hidden
 * and seems to lie inside. They use scene coordinates, as the frame applies no transform. The
 * wheels end at 166 + 10 = 176, just above the floor, and the shadow stays beneath everything.
 */
const CartFrame = ({ children }: { children?: ReactNode }) => {
  const tones = useTones();
  return (
    <>
      <Shadow x={166} width={120} />
      {children}
      <Path d="M92,68h16a6,6 0 0 1 6,5l12,67a8,8 0 0 0 8,6h76" stroke={tones.deep} strokeWidth={6} strokeLinecap="round" strokeLinejoin="round" fill="none" />
      <Path d="M118,88h108l-12,42a6,6 0 0 1-6,5h-82z" fill={tones.accent} stroke={tones.accent} strokeWidth={4} strokeLinejoin="round" />
      <Path d="M140,98l4,27M162,98l2,27M184,98l-1,27M206,98l-5,27" stroke={tones.paper} strokeWidth={3.5} strokeLinecap="round" opacity={0.75} />
      <Circle cx={142} cy={166} r={10} fill={tones.ink} />
      <Circle cx={202} cy={166} r={10} fill={tones.ink} />
      <Circle cx={142} cy={166} r={3.5} fill={tones.paper} />
      <Circle cx={202} cy={166} r={3.5} fill={tones.paper} />
    </>
  );
};

/**
 * The bin's body ends at 170 + 8 = 178, on the floor. The dashed curve runs from the crumpled ball
 * at 232,150 to 180,72 above the lid, showing the throw that missed; the ball is painted
 * afterwards and covers the start of the curve. Moving the ball means moving that start too.
 */
const EmptyBin = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Shadow x={160} width={84} />
      <Path d="M124,92h72l-8,78a8,8 0 0 1-8,8h-40a8,8 0 0 1-8,-8z" fill={tones.paper} stroke={tones.line} strokeWidth={1.5} />
      <Path d="M142,104l4,62M160,104v62M178,104l-4,62" stroke={tones.pale} strokeWidth={5} strokeLinecap="round" />
      <Rect x={116} y={84} width={88} height={13} rx={6.5} fill={tones.accent} />
      <Path d="M232,150q-6,-62-52,-78" stroke={tones.accent} strokeWidth={2} strokeDasharray="2 7" strokeLinecap="round" fill="none" />
      <Path d="M222,166l4,-10l11,-3l9,5l3,10l-6,9h-14z" fill={tones.paper} stroke={tones.line} strokeWidth={1.5} strokeLinejoin="round" />
      <Path d="M226,156l8,7l12,-5M234,163l-3,13M234,163l9,12" stroke={tones.line} strokeWidth={1.5} strokeLinecap="round" fill="none" />
      <Plant x={78} scale={0.9} />
    </>
  );
};

/**
 * The frame gets no children, so the basket stays empty. The dashed arch above it, from 140,70 to
 * 198,68, hints at goods that aren't there.
 */
const EmptyCart = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Path d="M140,70q4,-26 28,-26t30,24" stroke={tones.mid} strokeWidth={2.5} strokeDasharray="2 8" strokeLinecap="round" fill="none" />
      <CartFrame />
      <Plant x={72} scale={0.8} />
      <Plant x={256} scale={0.95} />
    </>
  );
};

/**
 * The two goods end at 50 + 46 = 96 and 58 + 40 = 98, both below the basket's edge at 88, so their
 * feet are hidden by it. Goods that end above 88 would hover. The picture is inside the paper and
 * counts from its corner: 6 + 36 leaves the same margin of 6 on the right.
 */
const Cart = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <CartFrame>
        <Rect x={130} y={50} width={34} height={46} rx={4} fill={tones.deep} />
        <Path d="M138,60h18" stroke={tones.mid} strokeWidth={3.5} strokeLinecap="round" />
        <Paper x={160} y={58} width={48} height={40} radius={5}>
          <Picture x={6} y={6} width={36} height={22} />
        </Paper>
      </CartFrame>
      <Badge x={226} y={70} radius={14} mark="plus" tone="deep" />
      <Plant x={72} scale={0.8} />
    </>
  );
};

/**
 * The closed body starts 28 * 1.27 below `y`, at about 85.6, and its right edge is at 90 + 110 *
 * 1.27 = 229.7. That puts the badge at 226,86 on its upper right corner. The envelope ends near
 * 161.8, so it hovers over its shadow.
 */
const NoEmail = () => (
  <>
    <Backdrop />
    <Shadow x={160} width={150} />
    <Envelope x={90} y={50} scale={1.27} />
    <Badge x={226} y={86} radius={17} mark="minus" tone="deep" />
    <Plant x={62} scale={0.8} />
  </>
);

/**
 * The magnifier comes after the cards because its opaque lens has to hide the end of the lower
 * one, which reaches x = 210. The cross is its child, so it is centred on the lens, scaled with it
 * and painted beneath the glint.
 */
const NoItemFound = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Paper x={72} y={52} width={118} height={38}>
        <Rect x={8} y={8} width={22} height={22} rx={5} fill={tones.pale} />
        <Lines x={40} y={14} width={62} count={2} />
      </Paper>
      <Paper x={92} y={98} width={118} height={38}>
        <Rect x={8} y={8} width={22} height={22} rx={5} fill={tones.mid} />
        <Lines x={40} y={14} width={62} count={2} />
      </Paper>
      <Magnifier x={208} y={106} scale={1.2}>
        <Path d="M-9,-9l18,18M9,-9l-18,18" stroke={tones.accent} strokeWidth={6} strokeLinecap="round" />
      </Magnifier>
      <Plant x={70} scale={0.7} />
    </>
  );
};

/**
 * The clapper is painted first so that the bell covers its upper half. The two arcs sag downwards
 * and read as closed eyes. The bell tilts as a group, while the two Z shapes are outside it and
 * keep level.
 */
const NoNotifications = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop floor={false} />
      <G transform="translate(156 104) rotate(-8)">
        <Circle cy={52} r={12} fill={tones.deep} />
        <Path d="M-44,44c10,-10 12,-22 12,-42a32,34 0 0 1 64,0c0,20 2,32 12,42a5,5 0 0 1-4,8h-80a5,5 0 0 1-4,-8z" fill={tones.accent} />
        <Path d="M0,-34v-8" stroke={tones.accent} strokeWidth={9} strokeLinecap="round" />
        <Path d="M-16,8q5,5 10,0M6,8q5,5 10,0" stroke={tones.paper} strokeWidth={3.5} strokeLinecap="round" fill="none" />
      </G>
      <Path d="M214,62h16l-16,20h16M240,34h12l-12,15h12" stroke={tones.deep} strokeWidth={4.5} strokeLinecap="round" strokeLinejoin="round" fill="none" />
      <Cloud x={82} y={132} scale={0.8} />
      <Cloud x={240} y={146} scale={0.65} />
    </>
  );
};

/**
 * Four separate Lines give each row its own length; one call with a count of 4 would make the
 * first three equal. They begin at y = 36, below the page's header of 16. In the lens, the last
 * `v0.5` is the dot of the question mark, made visible by its round cap.
 */
const NoResultFound = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Shadow x={160} width={170} />
      <Page x={74} y={46} width={158} height={120}>
        <Lines x={16} y={36} width={70} count={1} tone="pale" />
        <Lines x={16} y={54} width={56} count={1} tone="pale" />
        <Lines x={16} y={72} width={64} count={1} tone="pale" />
        <Lines x={16} y={90} width={50} count={1} tone="pale" />
      </Page>
      <Magnifier x={196} y={110} scale={1.15}>
        <Path d="M-8,-7a8.5,8.5 0 1 1 12,7.500q-4,2.5-4,6.500M0,15v0.5" stroke={tones.accent} strokeWidth={5.5} strokeLinecap="round" fill="none" />
      </Magnifier>
    </>
  );
};

/**
 * A radius of 20 is half the field's height of 40 and makes it a pill. The cursor at 110 stands 8
 * after the typed line, which ends at 44 + 58 = 102. The three cards are 50 wide and 59 apart,
 * from 76 to 244, which leaves 76 on both sides of the canvas.
 */
const NotFound = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Paper x={60} y={64} width={200} height={40} radius={20}>
        <Circle cx={22} cy={19} r={7} stroke={tones.accent} strokeWidth={3} fill="none" />
        <Path d="M27,24l6,6" stroke={tones.accent} strokeWidth={3} strokeLinecap="round" />
        <Lines x={44} y={20} width={58} count={1} />
        <Path d="M110,11v18" stroke={tones.accent} strokeWidth={2.5} strokeLinecap="round" />
      </Paper>
      <G opacity={0.9}>
        <Paper x={76} y={118} width={50} height={48}>
          <Picture x={7} y={7} width={36} height={22} />
          <Lines x={7} y={38} width={30} count={1} />
        </Paper>
        <Paper x={135} y={118} width={50} height={48}>
          <Rect x={7} y={7} width={36} height={22} rx={3} fill={tones.pale} />
          <PlayMark x={25} y={18} radius={7} />
          <Lines x={7} y={38} width={30} count={1} />
        </Paper>
        <Paper x={194} y={118} width={50} height={48}>
          <Lines x={7} y={12} width={36} count={3} gap={9} tone="mid" />
        </Paper>
      </G>
    </>
  );
};

/**
 * The two sides come first, then the dark opening, then the front flaps that fold over its lower
 * edges; another order would cover the opening or cut the flaps. The dashed trail climbs from
 * 160,98 at the back of the box to 156,30. The butterfly is drawn around 0,0 and moved to 156,28,
 * so it sits at the trail's end.
 */
const NothingHere = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Shadow x={160} width={120} />
      <Path d="M106,112l54,14v52l-54,-16z" fill={tones.accent} />
      <Path d="M214,112l-54,14v52l54,-16z" fill={tones.deep} />
      <Path d="M106,112l54,-14l54,14l-54,14z" fill={tones.ink} opacity={0.85} />
      <Path d="M106,112l54,14l-16,22l-58,-16z" fill={tones.mid} />
      <Path d="M214,112l-54,14l16,22l58,-16z" fill={tones.mid} />
      <Path d="M160,98q-20,-22 0,-38t-4,-30" stroke={tones.accent} strokeWidth={2.5} strokeDasharray="2 8" strokeLinecap="round" fill="none" />
      <Path d="M0,0c-4,-10-15,-10-13,-1c1,6 9,6 13,1c4,5 12,5 13,-1c2,-9-9,-9-13,1" transform="translate(156 28) rotate(-14)" fill={tones.accent} />
      <Plant x={62} scale={0.8} />
    </>
  );
};

/**
 * The person stands on the floor because 120 + 50 + 8 = 178. The front hand ends at 98 + 44 = 142
 * and 120 - 26 = 94, and the handle starts beside it at 144,94; a new arm position needs the
 * handle and lens moved along. The lens is drawn by hand since its handle points to the lower
 * left, while Magnifier's points to the lower right. It comes after the paper to cover part of the
 * picture.
 */
const Searching = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Paper x={176} y={44} width={88} height={106}>
        <Picture x={10} y={10} width={68} height={42} />
        <Lines x={10} y={66} width={68} count={3} gap={12} />
      </Paper>
      <Shadow x={100} width={56} />
      <Person x={98} y={120} hair="bun" skin="tan" top="deep" frontArm={[[30, -18], [44, -26]]} />
      <Path d="M144,94l15,-10" stroke={tones.ink} strokeWidth={6} strokeLinecap="round" />
      <Circle cx={176} cy={72} r={21} fill={tones.paper} stroke={tones.accent} strokeWidth={6} />
      <Circle cx={176} cy={72} r={18} fill={tones.accent} opacity={0.12} />
      <Path d="M166,68a11,11 0 0 1 7,-7" stroke={tones.paper} strokeWidth={3.5} strokeLinecap="round" fill="none" />
      <Plant x={262} scale={0.7} />
    </>
  );
};

/** Nothing is there, or nothing was found. */
export const nothing = {
  EmptyBin,
  EmptyCart,
  Cart,
  NoEmail,
  NoItemFound,
  NoNotifications,
  NoResultFound,
  NotFound,
  NothingHere,
  Searching,
};
