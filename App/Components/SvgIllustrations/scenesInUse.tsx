/*
 * Draws illustrations as SVG fragments, one component for each scene, and gathers them in a record
 * by name. A scene joins shared parts with paths of its own, and the colours set here come from
 * `useTones`, but for one hex value in `Survey`. No scene returns an `Svg` element, so whoever
 * renders one has to supply it. Later elements cover earlier ones: the order within a scene is its
 * depth, which is why each begins with `Backdrop`.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import {
  Backdrop, Badge, Bubble, CalendarSheet, Clock, Cloud, Desk, Envelope, FLOOR, Gear, Laptop, Lines, Magnifier, Padlock, Page, Paper, Phone, Picture, Plant, PlayMark,
  Shadow, Spark,
} from './parts';
import { Person, Portrait } from './people';
import { useTones } from './tones';

/**
 * The bin is centred on x 160 and narrows from 72 wide at the rim to 56 at y 170. The lid comes
 * after it: reaching from y 84 to 97, it hides the rim at 92 and overhangs by 8 on both sides. The
 * dotted flight path ends at (180, 72), 12 above the lid.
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
 * The dots are laid out within the bubble: 46 is half its width of 92, 27 half its height of 54,
 * and the outer dots lie 18 to either side. Resizing the bubble means moving them by hand.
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
 * The person is drawn between two layers of the chair, after the back and seat but before the near
 * arm rest, and so appears to sit in it. The chair's legs start at y 162, inside the seat that
 * ends at 164, and the lamp's pole ends at 66 under a shade reaching down to 68, so no gaps show.
 */
const TakeABreak = () => {
  const tones = useTones();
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
 * The badge and the clock come after the sheet to lie on top where they meet it. Only shared parts
 * are used, so there is no need for `useTones` here.
 */
const DateNotAvailable = () => (
  <>
    <Backdrop />
    <Shadow x={156} width={140} />
    <CalendarSheet x={92} y={58} />
    <Badge x={212} y={74} radius={17} mark="cross" />
    <Clock x={226} y={150} radius={27} />
    <Plant x={62} scale={0.85} />
  </>
);

/**
 * Both shadows come first so that neither darkens the sheet or the person. The person comes last,
 * which lets the outstretched arm lie over the sheet.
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
 * The sign and the lines on the phone share the middle x 31, which is 13 + 36 / 2. The sign's bar
 * runs from 21 to 41; its round caps add 3 at both ends, giving 18 to 44, still inside the disc's
 * 13 to 49.
 */
const Denied = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Shadow x={160} width={80} />
      <Phone x={126} y={46} scale={1.08}>
        <Lines x={13} y={28} width={36} count={2} tone="pale" />
        <Circle cx={31} cy={68} r={18} fill={tones.accent} />
        <Path d="M21,68h20" stroke={tones.paper} strokeWidth={6} strokeLinecap="round" />
        <Lines x={13} y={102} width={36} count={1} tone="pale" />
      </Phone>
      <Padlock x={226} y={139} />
      <Plant x={84} />
    </>
  );
};

/**
 * Draws a 4 in one stroke: up the stem, down the slope to the left, then right across the stem.
 * `x` is not its left edge: for 56 the stem stands at 90 and the crossbar runs from 50 to 104,
 * plus 8.5 of stroke all round. The foot stops at FLOOR - 12, so its round cap ends 3.5 above
 * `FLOOR`.
 */
const Four = ({ x }: { x: number }) => <Path d={`M${x + 34},${FLOOR - 12}v-74l-40,50h54`} stroke={useTones().accent} strokeWidth={17} strokeLinecap="round" strokeLinejoin="round" fill="none" />;

/**
 * The zero is a globe between two fours. Its ring is drawn after the bands to cover their ends,
 * and reaches 45.5 from the middle (41 plus half of 9), so from x 114.5 to 205.5. The fours end at
 * 112.5 and begin again at 207.5, which leaves 2 on both sides; a thicker stroke would close that.
 */
const Error404 = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Four x={56} />
      <Four x={222} />
      <Circle cx={160} cy={129} r={40} fill={tones.pale} />
      <Path d="M128,106q16,10 30,4t34,6M121,134q20,-8 40,2t38,-6M134,160q16,-10 52,0" stroke={tones.mid} strokeWidth={6} strokeLinecap="round" fill="none" />
      <Circle cx={160} cy={129} r={41} stroke={tones.deep} strokeWidth={9} fill="none" />
      <Path d="M118,150c44,-6 98,-46 90,-66c-4,-9-20,-4-30,2" stroke={tones.accent} strokeWidth={3} strokeDasharray="2 7" strokeLinecap="round" fill="none" />
      <Path d="M160,66l22,-8l-10,21l-3,-8z" fill={tones.paper} stroke={tones.accent} strokeWidth={2.5} strokeLinejoin="round" />
    </>
  );
};

/**
 * The face is laid out around x 82, half the page's width of 164: eyes 24 to either side, mouth
 * from 64 to 100. The mouth's control point lies 16 above its ends, as y grows downward, and this
 * makes it a frown; +16 would make it a smile.
 */
const SomethingWrong = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Shadow x={160} width={170} />
      <Page x={78} y={54} width={164} height={112}>
        <Circle cx={58} cy={52} r={5} fill={tones.ink} />
        <Circle cx={106} cy={52} r={5} fill={tones.ink} />
        <Path d="M64,82q18,-16 36,0" stroke={tones.ink} strokeWidth={4.5} strokeLinecap="round" fill="none" />
      </Page>
      <Gear x={232} y={148} scale={1.15} turn={12} />
      <Gear x={262} y={108} scale={0.7} turn={30} tone="mid" />
      <Badge x={236} y={60} radius={17} mark="alert" tone="deep" />
    </>
  );
};

/**
 * The second card lies 20 further right and 46 lower, leaving 8 between the cards, which are 38
 * high. The cross runs from -9 to 9 because it is placed around the lens's middle, whereas what
 * lies on a `Paper` counts from its corner.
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
 * The search field's radius of 20 is half its height, which makes its ends round. Below it, tiles
 * 50 wide stand 59 apart, from x 76 to 244, and so share the field's middle at 160. A fourth tile
 * would need new positions for all of them.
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
 * The side sheets mirror each other about x 160: 66 to 148 against 172 to 254, turned by -11 and
 * 11 degrees. Their pivots lie at y 170, 8 below the sheets, so the tops fan out while the feet
 * stay close. The play mark is placed in the scene's own coordinates, so it must follow the
 * picture: 112 + 10 + 76 / 2 = 160 and 44 + 10 + 56 / 2 = 82.
 */
const DifferentContentFiles = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <G transform="rotate(-11 110 170)">
        <Paper x={66} y={58} width={82} height={104}>
          <Lines x={12} y={18} width={58} count={6} gap={13} />
        </Paper>
      </G>
      <G transform="rotate(11 210 170)">
        <Paper x={172} y={58} width={82} height={104}>
          <Path d="M18,84v-22M34,84v-40M50,84v-30M66,84v-52" stroke={tones.mid} strokeWidth={9} strokeLinecap="round" />
        </Paper>
      </G>
      <Paper x={112} y={44} width={96} height={122} radius={10}>
        <Picture x={10} y={10} width={76} height={56} />
        <Lines x={10} y={80} width={76} count={3} gap={12} />
      </Paper>
      <PlayMark x={160} y={82} radius={15} />
      <Spark x={232} y={34} />
    </>
  );
};

/**
 * The books are 15 high and start at y 162, 147 and 132, so each rests on the one below; changing
 * one height means moving those above it. The cap's board is drawn after its base to hide the flat
 * top edge at y 112, and its stroke in the fill's own colour only rounds the corners.
 */
const Courses = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Shadow x={176} width={170} />
      <Laptop x={186} y={FLOOR - 1}>
        <Rect x={8} y={8} width={66} height={42} rx={4} fill={tones.pale} />
        <PlayMark x={41} y={29} radius={11} />
        <Lines x={82} y={13} width={30} count={3} gap={11} />
        <Lines x={8} y={62} width={104} count={1} tone="mid" />
      </Laptop>
      <Rect x={44} y={162} width={66} height={15} rx={4} fill={tones.deep} />
      <Rect x={52} y={147} width={60} height={15} rx={4} fill={tones.paper} stroke={tones.line} strokeWidth={1.5} />
      <Rect x={46} y={132} width={60} height={15} rx={4} fill={tones.accent} />
      <Path d="M60,166h30M66,154.500h30M60,139.500h30" stroke={tones.mid} strokeWidth={2.5} strokeLinecap="round" />
      <Path d="M60,112v12c8,7 24,7 32,0v-12z" fill={tones.ink} />
      <Path d="M76,92l38,15l-38,15l-38,-15z" fill={tones.deep} stroke={tones.deep} strokeWidth={2} strokeLinejoin="round" />
      <Path d="M108,109v16" stroke={tones.accent} strokeWidth={2.5} strokeLinecap="round" />
      <Circle cx={108} cy={127} r={3.5} fill={tones.accent} />
    </>
  );
};

/**
 * The person comes before the desk and the laptop so that these cover the lower part of the bust.
 * The two arms mirror each other in x. `Plant` gets a `y` only in this scene: 137 is where the
 * mug's foot is, since both stand on the desk.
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

/**
 * The snow repeats the peak's own points, (194, 74) and (207, 74), and its sides follow the slope
 * closely, so moving the mountain means moving both paths. The smaller hill comes later and stands
 * in front. The bag on the back is drawn before the person, who covers part of it.
 */
const OnTheWay = () => {
  const tones = useTones();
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
 * A radius of 27 on a sheet of 54 makes a circle, and a portrait of 44 placed at 5 sits in its
 * middle. The circles overlap the card by 14 on both sides: the left one ends at 106 where the
 * card starts at 92, the right one starts at 214 where it ends at 228.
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
 * Rows start at y 76, 106 and 136, as 76 + row * 30. The first two are ticked and the last is left
 * pale; its box ends at 153, within the sheet's lower edge at 168, but a fourth row would start at
 * 166 and run over it.
 */
const Survey = () => {
  const tones = useTones();
  // The pencil is drawn upright with its tip near (0, 0), so the rotation swings it about the tip,
  // which stays close to (232, 176). The body reaches down to the tip, and the wood and the lead
  // are laid over it in that order. The wood's hex colour stays the same whatever the tones are.
  return (
    <>
      <Backdrop />
      <Shadow x={150} width={110} />
      <Rect x={98} y={46} width={108} height={130} rx={10} fill={tones.deep} />
      <Rect x={106} y={56} width={92} height={112} rx={5} fill={tones.paper} />
      <Rect x={132} y={38} width={40} height={18} rx={6} fill={tones.accent} />
      {[0, 1, 2].map((row) => (
        <G key={row} transform={`translate(116 ${76 + row * 30})`}>
          <Rect x={0} y={0} width={17} height={17} rx={5} fill={row < 2 ? tones.accent : tones.pale} />
          {row < 2 && <Path d="M4.5,9l3,3l5.5,-6.5" stroke={tones.paper} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round" fill="none" />}
          <Lines x={26} y={5} width={44} count={2} gap={8} />
        </G>
      ))}
      <G transform="translate(232 176) rotate(24)">
        <Path d="M-8,-92h16v72l-8,18l-8,-18z" fill={tones.accent} />
        <Path d="M-8,-98a6,6 0 0 1 6,-6h4a6,6 0 0 1 6,6v10h-16z" fill={tones.deep} />
        <Path d="M-8,-20h16l-8,18z" fill="#f3bfa2" />
        <Path d="M-3,-9h6l-3,7z" fill={tones.ink} />
      </G>
      <Plant x={68} scale={0.85} />
    </>
  );
};

/**
 * The dots lie at 26 + dot * 20, so from 26 to 106, and the cursor at 126 takes the next place;
 * one more dot would push it to 146. The key turns about the middle of its ring, and its shaft
 * starts at 14, within the ring's stroke of 9.5 to 16.5, so the two join without a gap.
 */
const Password = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Padlock x={160} y={74} scale={1.3} />
      <Paper x={70} y={136} width={180} height={34} radius={17}>
        {[0, 1, 2, 3, 4].map((dot) => (
          <Circle key={dot} cx={26 + dot * 20} cy={17} r={5.5} fill={tones.accent} />
        ))}
        <Path d="M126,9v16" stroke={tones.ink} strokeWidth={2.5} strokeLinecap="round" />
      </Paper>
      <G transform="translate(238 84) rotate(-35)">
        <Circle r={13} stroke={tones.deep} strokeWidth={7} fill="none" />
        <Path d="M0,14v40M0,40h12M0,52h12" stroke={tones.deep} strokeWidth={7} strokeLinecap="round" fill="none" />
      </G>
    </>
  );
};

/**
 * The portraits keep 30 from both sides of the page: 106 + 44 = 150 out of 180. The bar of buttons
 * is centred on x 160 like the page, and comes later because it lies over the page's lower edge at
 * y 170. Its last button alone has the accent colour.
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
 * The letter is handed to the envelope as its child, with a `y` of -14 that lets it stick out at
 * the top. The badge comes later so as to lie over both.
 */
const EmailReceived = () => (
  <>
    <Backdrop />
    <Shadow x={160} width={150} />
    <Envelope x={90} y={54} scale={1.27} open>
      <Paper x={13} y={-14} width={84} height={78} radius={5}>
        <Lines x={12} y={16} width={60} count={4} gap={11} />
      </Paper>
    </Envelope>
    <Badge x={222} y={62} radius={17} mark="check" />
    <Plant x={60} scale={0.75} />
  </>
);

/**
 * The only scene that turns the backdrop's floor off, as everything here hangs in the air. The
 * cables are drawn before the plug and the socket and end inside them, at x 104 and 216, so that
 * no gap shows. The prongs stop at 142 and the socket starts at 188; the sparks fill the space
 * between.
 */
const InternetLost = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop floor={false} />
      <Cloud x={160} y={72} scale={1.6} />
      <Path d="M140,72a28,28 0 0 1 40,0M149,82a15,15 0 0 1 22,0" stroke={tones.mid} strokeWidth={5} strokeLinecap="round" fill="none" />
      <Circle cx={160} cy={91} r={3.5} fill={tones.mid} />
      <Path d="M140,56l42,42" stroke={tones.accent} strokeWidth={5.5} strokeLinecap="round" />
      <Path d="M20,158c40,8 50,-14 84,-10" stroke={tones.deep} strokeWidth={5} strokeLinecap="round" fill="none" />
      <Path d="M300,150c-36,-16-50,10-84,-2" stroke={tones.deep} strokeWidth={5} strokeLinecap="round" fill="none" />
      <Rect x={100} y={134} width={30} height={28} rx={8} fill={tones.accent} />
      <Path d="M130,142h12M130,154h12" stroke={tones.ink} strokeWidth={4} strokeLinecap="round" />
      <Rect x={188} y={134} width={30} height={28} rx={8} fill={tones.accent} />
      <Path d="M160,138l5,-8M164,148h10M160,158l5,8" stroke={tones.accent} strokeWidth={3} strokeLinecap="round" />
    </>
  );
};

/**
 * The filled part of the progress bar shares the track's corner and height and must come after it:
 * 25 of 40 reads as just over 60 percent. The spanner's large arc runs round below, and the way
 * back over (0, -18) cuts the jaw. The handle's round cap reaches up to -17.5, so the jaw stays
 * open.
 */
const MobileMaintenance = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Shadow x={160} width={90} />
      <Phone x={124} y={42} scale={1.11}>
        <Gear x={31} y={52} scale={0.82} />
        <Rect x={11} y={90} width={40} height={7} rx={3.5} fill={tones.pale} />
        <Rect x={11} y={90} width={25} height={7} rx={3.5} fill={tones.accent} />
      </Phone>
      <Gear x={230} y={146} scale={1.2} turn={10} tone="mid" />
      <G transform="translate(84 132) rotate(-28)">
        <Path d="M0,-12v54" stroke={tones.deep} strokeWidth={11} strokeLinecap="round" />
        <Path d="M-11,-38a16,16 0 1 0 22,0v14l-11,6l-11,-6z" fill={tones.deep} stroke={tones.deep} strokeWidth={2} strokeLinejoin="round" />
      </G>
    </>
  );
};

/**
 * The folder has three layers: the back with its tab, the sheet, then the front. The sheet starts
 * at y 96 and the front at 114, so 18 of it shows. Back and front both end at y 178, and a change
 * to one foot needs the same in the other.
 */
const GoogleDrive = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Shadow x={160} width={150} />
      <Cloud x={160} y={64} scale={1.1} />
      <Path d="M160,78v-22M151,64l9,-9l9,9" stroke={tones.accent} strokeWidth={5} strokeLinecap="round" strokeLinejoin="round" fill="none" />
      <Path d="M92,96a8,8 0 0 1 8,-8h34l10,12h76a8,8 0 0 1 8,8v62a8,8 0 0 1-8,8h-120a8,8 0 0 1-8,-8z" fill={tones.deep} />
      <Paper x={112} y={96} width={96} height={50} radius={5}>
        <Lines x={12} y={12} width={60} count={1} tone="mid" />
      </Paper>
      <Path d="M84,122a8,8 0 0 1 8,-8h136a8,8 0 0 1 8,8l-6,49a8,8 0 0 1-8,7h-124a8,8 0 0 1-8,-7z" fill={tones.accent} />
      <Plant x={58} scale={0.75} />
    </>
  );
};

/**
 * The cup is 44 wide, twice the radius of 22, so its bottom is a half circle ending at y 128. The
 * stem starts at 126 and the handles end just inside the cup's edge, all in the same colour, so
 * the joins do not show. The cup, stem, foot and block share the middle x 218.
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
 * The keys are the components' own names, so renaming a scene also renames its key for those who
 * look it up. `Four` is left out: it needs an `x` and is only a piece of `Error404`.
 */
export const scenesInUse = {
  EmptyBin,
  Hello,
  TakeABreak,
  DateNotAvailable,
  Calendar,
  Denied,
  Error404,
  SomethingWrong,
  NoItemFound,
  NotFound,
  DifferentContentFiles,
  Courses,
  Working,
  OnTheWay,
  Contacts,
  Survey,
  Password,
  Meeting,
  EmailReceived,
  InternetLost,
  MobileMaintenance,
  GoogleDrive,
  WellDone,
};
