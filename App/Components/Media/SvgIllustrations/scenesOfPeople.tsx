/*
 * Draws the illustrations built around people, each as a component without props that returns a
 * fragment of SVG shapes for a surrounding illustration to hold. Shared parts and figures supply
 * bodies and furniture, while raw paths add what is particular to one scene. Colours are read from
 * context through useTones, which throws when no provider has set them. SVG has no z-index and
 * paints in document order, so the order of siblings decides what lies in front. The map at the
 * end uses shorthand keys, so renaming a component renames its key as well.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { Backdrop, Bubble, CalendarSheet, Clock, Desk, Lines, Page, Paper, Plant, PlayMark, Shadow } from './parts';
import { Person, Portrait } from './people';
import { useTones } from './tones';

/**
 * The chair is split around the figure: the frame comes before Person and is covered by the body,
 * the wheels come after and cover the legs. The large wheel reaches y 179.5 (150 + 27 + half of
 * the stroke of 5) and the small one 178.75, so both meet the ground together.
 */
const Accessibility = () => {
  const tones = useTones();
  // The heart is mirrored about x 31, half of the bubble's width of 62. A bubble of another width
  // needs a new path to keep it centred.
  return (
    <>
      <Backdrop />
      <Shadow x={160} width={120} />
      <Path d="M126,84l8,60h44l14,30" stroke={tones.deep} strokeWidth={5} strokeLinecap="round" strokeLinejoin="round" fill="none" />
      <Person x={150} y={138} hair="bun" hairColor="grey" backArm={[[10, -14], [28, -16]]} frontArm={[[18, -8], [34, -20]]} backLeg={[[36, -6], [38, 26]]} frontLeg={[[42, -2], [46, 26]]} />
      <Circle cx={144} cy={150} r={27} stroke={tones.ink} strokeWidth={5} fill="none" />
      <Circle cx={144} cy={150} r={5} fill={tones.ink} />
      <Path d="M144,124v52M118,150h52" stroke={tones.ink} strokeWidth={1.5} opacity={0.4} />
      <Circle cx={196} cy={171} r={6} stroke={tones.ink} strokeWidth={3.5} fill="none" />
      <Bubble x={204} y={40} width={62} height={44}>
        <Path d="M31,33c-22,-14-12,-27 0,-17c12,-10 22,3 0,17z" fill={tones.accent} />
      </Bubble>
      <Plant x={80} />
    </>
  );
};

/**
 * Reads no tones itself because it has no raw shapes. The flipped figure's arm offsets still have
 * positive x, just as in the scenes where the person isn't flipped.
 */
const Calendar = () => (
  <>
    <Backdrop mirrored />
    <Shadow x={224} width={56} />
    <Shadow x={128} width={130} />
    <CalendarSheet x={62} y={52} scale={1.1} chosen={[7, 13]} />
    <Person x={230} y={120} flip skin="dark" hair="curly" frontArm={[[22, -42], [46, -36]]} />
  </>
);

/**
 * Insets are worked out by hand from the card widths: on the large card 44 + 48 + 44, 38 + 60 + 38
 * and 26 + 84 + 26 each give 136. The small cards are circles because the radius of 27 is half of
 * 54. They come after the large card since they overlap its edges.
 */
const Contacts = () => (
  <>
    <Backdrop />
    <Paper x={92} y={42} width={136} height={126} radius={10}>
      <Portrait x={44} y={14} size={48} hair="long" hairColor="brown" />
      <Lines x={38} y={76} width={60} count={1} tone="mid" />
      <Lines x={26} y={92} width={84} count={2} gap={12} />
    </Paper>
    <Paper x={52} y={82} width={54} height={54} radius={27}>
      <Portrait x={5} y={5} size={44} skin="dark" hair="curly" top="deep" />
    </Paper>
    <Paper x={214} y={64} width={54} height={54} radius={27}>
      <Portrait x={5} y={5} size={44} skin="tan" hair="short" top="mid" />
    </Paper>
    <Plant x={256} scale={0.8} />
  </>
);

/**
 * The mask is placed in scene coordinates over the face, not inside Person, so moving the figure
 * means moving the mask path by the same amount, and it has to stay after Person to be seen.
 */
const Coronavirus = () => {
  const tones = useTones();
  // Shield and virus share the axis x 212. The straight spikes run 3 units into the disc, for
  // example from y 82 to 92 while the disc starts at 89, which leaves no gap between them. Spikes
  // and disc have the same colour, so the overlap doesn't show.
  return (
    <>
      <Backdrop />
      <Shadow x={112} width={56} />
      <Person x={110} y={120} hair="long" hairColor="brown" frontArm={[[28, -22], [44, -38]]} />
      <Path d="M100,58l9,4M108,61h12v5c0,4 -3,6.5 -6,6.5c-4,0 -6,-3 -6,-6.5z" fill={tones.paper} stroke={tones.mid} strokeWidth={1.2} strokeLinejoin="round" />
      <Path d="M212,58l40,14v32c0,26-16,42-40,52c-24,-10-40,-26-40,-52v-32z" fill={tones.accent} stroke={tones.accent} strokeWidth={5} strokeLinejoin="round" />
      <Circle cx={212} cy={106} r={17} fill={tones.paper} />
      <Path
        d="M212,82v10M212,120v10M188,106h10M226,106h10M195,89l7,7M222,116l7,7M229,89l-7,7M202,116l-7,7"
        stroke={tones.paper}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Circle cx={206} cy={102} r={3} fill={tones.mid} />
      <Circle cx={217} cy={110} r={4} fill={tones.mid} />
    </>
  );
};

/**
 * The progress bar is two lines at the same place: a pale one of 124, then an accent one of 70 on
 * top, about 56 percent. Swapping them would hide the accent.
 */
const CoursesComputer = () => {
  const tones = useTones();
  // The stand is painted first so that the monitor covers its top, from y 146 to 150. The play
  // mark at (125, 85) is the middle of the video area: 84 + 82 / 2 and 60 + 50 / 2.
  return (
    <>
      <Backdrop />
      <Shadow x={146} width={90} />
      <Path d="M134,146h24l5,30h-34z" fill={tones.line} />
      <Rect x={68} y={44} width={156} height={106} rx={9} fill={tones.ink} />
      <Rect x={75} y={51} width={142} height={86} rx={4} fill={tones.paper} />
      <Rect x={84} y={60} width={82} height={50} rx={4} fill={tones.pale} />
      <PlayMark x={125} y={85} radius={13} />
      <Lines x={176} y={65} width={32} count={4} gap={12} />
      <Lines x={84} y={124} width={124} count={1} tone="pale" />
      <Lines x={84} y={124} width={70} count={1} tone="accent" />
      <Path d="M120,176h52" stroke={tones.ink} strokeWidth={4} strokeLinecap="round" />
      <Shadow x={252} width={50} />
      <Person x={250} y={120} flip skin="tan" top="deep" frontArm={[[24, -32], [34, -48]]} />
    </>
  );
};

/**
 * The pointer begins in the hand: Person at (66, 120) plus the last front arm offset (42, -44)
 * gives (108, 76), the start of the pointer's path. Change the figure's position or that offset
 * and the pointer must follow.
 */
const Explanation = () => {
  const tones = useTones();
  // Inside the sheet the coordinates are local. The curve ends at (96, 30), just short of the
  // arrowhead's corner at (98, 28), so the two paths read as one arrow.
  return (
    <>
      <Backdrop mirrored />
      <Path d="M128,150l-14,28M192,150l14,28" stroke={tones.line} strokeWidth={5} strokeLinecap="round" />
      <Paper x={92} y={42} width={136} height={104} radius={6}>
        <Path d="M18,80l26,-26l22,12l30,-36" stroke={tones.accent} strokeWidth={4.5} strokeLinecap="round" strokeLinejoin="round" fill="none" />
        <Path d="M82,28h16v16" stroke={tones.accent} strokeWidth={4.5} strokeLinecap="round" strokeLinejoin="round" fill="none" />
        <Lines x={18} y={18} width={44} count={2} gap={10} />
      </Paper>
      <Path d="M84,41h152" stroke={tones.deep} strokeWidth={7} strokeLinecap="round" />
      <Shadow x={68} width={54} />
      <Person x={66} y={120} hair="long" skin="dark" frontArm={[[26, -26], [42, -44]]} />
      <Path d="M108,76l26,-10" stroke={tones.ink} strokeWidth={3} strokeLinecap="round" />
      <Plant x={256} />
    </>
  );
};

/**
 * The dots sit 18 apart around (46, 27), the middle of the 92 by 54 bubble, and fade from accent
 * to pale. The two arcs belong to the raised hand at (148, 54), which is 118 + 30 and 120 - 66,
 * and don't move with it.
 */
const Hello = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Shadow x={120} width={56} />
      <Person x={118} y={120} hair="bun" hairColor="brown" backArm={[[-20, -24], [-14, -6]]} frontArm={[[34, -34], [30, -66]]} />
      <Path d="M158,46q5,4 5,10M164,40q8,6 8,15" stroke={tones.accent} strokeWidth={2.5} strokeLinecap="round" fill="none" />
      <Bubble x={180} y={34} width={92} height={54}>
        <Circle cx={28} cy={27} r={5.5} fill={tones.accent} />
        <Circle cx={46} cy={27} r={5.5} fill={tones.mid} />
        <Circle cx={64} cy={27} r={5.5} fill={tones.pale} />
      </Bubble>
      <Plant x={238} />
    </>
  );
};

/**
 * Four portraits of 44 fill two columns with equal side margins: 30 + 44 + 32 + 44 + 30 = 180. The
 * control bar follows the page because it overlaps the page's lower edge, at y 170, from 160 to
 * 184.
 */
const Meeting = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Shadow x={160} width={180} />
      <Page x={70} y={40} width={180} height={130}>
        <Portrait x={30} y={24} size={44} hair="bun" hairColor="brown" />
        <Portrait x={106} y={24} size={44} skin="dark" hair="curly" top="deep" />
        <Portrait x={30} y={74} size={44} skin="tan" hair="long" top="mid" />
        <Portrait x={106} y={74} size={44} hair="short" hairColor="grey" />
      </Page>
      <Rect x={126} y={160} width={68} height={24} rx={12} fill={tones.ink} />
      <Circle cx={143} cy={172} r={6} fill={tones.mid} />
      <Circle cx={160} cy={172} r={6} fill={tones.mid} />
      <Circle cx={177} cy={172} r={6} fill={tones.accent} />
    </>
  );
};

/**
 * Each stair rises 26 except the first, which rises 24 from the ground at 178, so the treads lie
 * at y 154, 128 and 102. The accent strips repeat those heights in their own path and must be
 * changed along with the stairs.
 */
const Onboarding = () => {
  const tones = useTones();
  // The front foot ends at y 146 (120 + 26), 8 above the first tread, and the back foot at 170, 8
  // above the ground. The flagpole stops at 100 because its round cap adds the 2 units left to the
  // top stair.
  return (
    <>
      <Backdrop />
      <Path d="M120,178v-24h44v-26h44v-26h56v76z" fill={tones.mid} />
      <Path d="M120,154h44v5h-44zM164,128h44v5h-44zM208,102h56v5h-56z" fill={tones.accent} />
      <Path d="M246,100v-60" stroke={tones.ink} strokeWidth={4} strokeLinecap="round" />
      <Path d="M246,40l-34,11l34,12z" fill={tones.accent} stroke={tones.accent} strokeWidth={2} strokeLinejoin="round" />
      <Shadow x={92} width={50} />
      <Person x={104} y={120} hair="curly" hairColor="brown" backArm={[[-20, -20], [-20, -8]]} frontArm={[[24, -34], [38, -54]]} backLeg={[[-8, 24], [-14, 50]]} frontLeg={[[24, 4], [30, 26]]} />
    </>
  );
};

/**
 * The snow cap reuses the mountain's rounded peak, from (194, 74) to (207, 74), so both outlines
 * must change together. The backpack comes before Person in order to sit behind the body.
 */
const OnTheWay = () => {
  const tones = useTones();
  // The trail is dotted by way of its caps: a dash of 1 with round ends of 2.5 on both sides
  // becomes a mark 6 long, which leaves 5 of the 10 unit gap. With butt caps only thin slivers
  // would remain.
  return (
    <>
      <Backdrop />
      <Path d="M128,178l66,-104a8,8 0 0 1 13,0l66,104z" fill={tones.mid} />
      <Path d="M178,100l16,-26a8,8 0 0 1 13,0l16,26l-12,8l-10,-8l-11,8z" fill={tones.paper} />
      <Path d="M200,72v-34" stroke={tones.ink} strokeWidth={3} strokeLinecap="round" />
      <Path d="M200,38l26,8l-26,10z" fill={tones.accent} stroke={tones.accent} strokeWidth={2} strokeLinejoin="round" />
      <Path d="M236,178l26,-42a7,7 0 0 1 12,0l24,42z" fill={tones.pale} />
      <Path d="M150,176c50,-4 60,-16 40,-26c-20,-9 14,-16 12,-34" stroke={tones.paper} strokeWidth={5} strokeDasharray="1 10" strokeLinecap="round" fill="none" />
      <Shadow x={92} width={60} />
      <Rect x={66} y={76} width={20} height={36} rx={8} fill={tones.deep} />
      <Person x={92} y={120} top="accent" skin="tan" hair="short" backArm={[[-16, -16], [-20, -6]]} frontArm={[[14, -16], [26, -18]]} backLeg={[[-4, 28], [-20, 48]]} frontLeg={[[14, 24], [16, 50]]} />
    </>
  );
};

/**
 * The figure sits in the chair through paint order: back and seat come before Person, the accent
 * armrest after. The mug is drawn around the hand at (176, 108), that is 142 + 34 and 136 - 28.
 */
const TakeABreak = () => {
  const tones = useTones();
  // In the steam, each t command mirrors the previous control point, so the second half bends the
  // other way and makes an S. The lampshade hides the top 2 units of its pole.
  return (
    <>
      <Backdrop />
      <Shadow x={146} width={120} />
      <Path d="M104,162v14M186,162v14" stroke={tones.ink} strokeWidth={5} strokeLinecap="round" />
      <Path d="M96,90a18,18 0 0 1 36,0v60h-30z" fill={tones.deep} />
      <Rect x={98} y={138} width={96} height={26} rx={10} fill={tones.deep} />
      <Person x={142} y={136} top="paper" hair="short" skin="tan" backArm={[[-4, -16], [22, -14]]} frontArm={[[18, -8], [34, -28]]} backLeg={[[40, -4], [44, 32]]} frontLeg={[[48, 0], [54, 32]]} />
      <Path d="M92,122a9,9 0 0 1 18,0v42h-10a8,8 0 0 1-8,-8z" fill={tones.accent} />
      <Path d="M172,96h14v10a6,6 0 0 1-6,6h-2a6,6 0 0 1-6,-6z" fill={tones.accent} />
      <Path d="M186,99h3a4,4 0 0 1 0,8h-3" stroke={tones.accent} strokeWidth={2.5} fill="none" />
      <Path d="M176,90q-3,-4 0,-8t0,-8M183,90q-3,-4 0,-8t0,-8" stroke={tones.mid} strokeWidth={2} strokeLinecap="round" fill="none" />
      <Path d="M250,178v-112M236,178h28" stroke={tones.ink} strokeWidth={4} strokeLinecap="round" />
      <Path d="M236,40h28l12,28h-52z" fill={tones.mid} />
      <Plant x={62} scale={0.8} />
    </>
  );
};

/**
 * The top button ends at y 56 while the dial begins at 53 (115 - 62), so it must come before Clock
 * to look tucked behind it. The four ticks are placed from the same centre, (136, 115), each
 * spanning 36 to 42 units out, and need recalculating if the clock moves.
 */
const TimeCounter = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Shadow x={136} width={100} />
      <Rect x={126} y={36} width={20} height={20} rx={4} fill={tones.deep} />
      <Path d="M178,66l9,-9" stroke={tones.deep} strokeWidth={9} strokeLinecap="round" />
      <Clock x={136} y={115} radius={62} />
      <Path d="M136,73v6M136,151v6M94,115h6M172,115h6" stroke={tones.line} strokeWidth={4} strokeLinecap="round" />
      <Shadow x={236} width={52} />
      <Person x={236} y={120} flip hair="short" hairColor="grey" top="deep" frontArm={[[20, -40], [40, -52]]} />
    </>
  );
};

/**
 * The trophy is stacked about x 218. Its bowl ends in a half circle of radius 22, half of the 44
 * wide rim, down to y 128, and the stem starts at 126 so that no seam shows. Arms and legs use
 * mirrored offsets for a symmetrical jump.
 */
const WellDone = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Shadow x={124} width={56} />
      <Person x={124} y={120} hair="curly" skin="dark" backArm={[[-32, -44], [-24, -72]]} frontArm={[[32, -44], [24, -72]]} backLeg={[[-10, 24], [-14, 50]]} frontLeg={[[10, 24], [14, 50]]} />
      <Shadow x={218} width={64} />
      <Path d="M196,84h44v22a22,22 0 0 1-44,0z" fill={tones.accent} />
      <Path d="M196,90h-11c-2,14 4,24 14,25M240,90h11c2,14-4,24-14,25" stroke={tones.accent} strokeWidth={5} fill="none" strokeLinecap="round" strokeLinejoin="round" />
      <Path d="M218,126v20" stroke={tones.accent} strokeWidth={8} />
      <Path d="M202,146h32v8h-32z" fill={tones.deep} stroke={tones.deep} strokeWidth={3} strokeLinejoin="round" />
      <Rect x={192} y={156} width={52} height={22} rx={4} fill={tones.paper} stroke={tones.line} strokeWidth={1.5} />
      <Path d="M218,92l3.5,7.200l8,1.100l-5.8,5.500l1.4,7.900l-7.1,-3.800l-7.1,3.800l1.4,-7.900l-5.8,-5.500l8,-1.100z" fill={tones.paper} />
      <Path d="M70,58l6,6M168,34l-3,8M190,56l8,-3M84,34l1,8M252,58l6,6M146,26l2,7" stroke={tones.accent} strokeWidth={3.5} strokeLinecap="round" />
      <Path d="M66,88l3,-7M104,22l6,3M182,76l-6,4M266,84l-7,2M216,60l1,7" stroke={tones.mid} strokeWidth={3.5} strokeLinecap="round" />
    </>
  );
};

/**
 * The desk scene is layered from back to front: figure, desk, then the laptop, whose back from x
 * 128 to 192 covers the hands drawn 16 to either side of x 160. Plant gets an explicit y of 137
 * here, level with the mug's bottom edge (122 + 11 + 4), to stand on the desk instead of the
 * ground.
 */
const Working = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Paper x={208} y={40} width={58} height={46}>
        <Path d="M10,36v-10M22,36v-18M34,36v-13M46,36v-25" stroke={tones.accent} strokeWidth={6} strokeLinecap="round" />
      </Paper>
      <Person x={160} y={134} bust scale={1.05} hair="long" hairColor="brown" top="accent" backArm={[[-26, -14], [-16, 2]]} frontArm={[[26, -14], [16, 2]]} />
      <Desk x={66} y={140} width={188} />
      <Rect x={128} y={98} width={64} height={40} rx={5} fill={tones.ink} />
      <Circle cx={160} cy={118} r={5} fill={tones.mid} />
      <Path d="M214,122h14v11a4,4 0 0 1-4,4h-6a4,4 0 0 1-4,-4z" fill={tones.accent} />
      <Path d="M228,125h2.500a3.5,3.5 0 0 1 0,7h-2.5" stroke={tones.accent} strokeWidth={2} fill="none" />
      <Plant x={96} y={137} scale={0.62} />
    </>
  );
};

/** People at work, together and on their way. */
export const people = {
  Accessibility,
  Calendar,
  Contacts,
  Coronavirus,
  CoursesComputer,
  Explanation,
  Hello,
  Meeting,
  Onboarding,
  OnTheWay,
  TakeABreak,
  TimeCounter,
  WellDone,
  Working,
};
