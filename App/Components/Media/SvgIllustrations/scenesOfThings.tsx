/*
 * Draws the illustrations of objects: devices, documents, buildings and tools, each as a component
 * without props that returns SVG shapes for a surrounding illustration. Scenes combine shared
 * parts with raw paths, and repeated items such as sliders, dots, cards and checklist rows are
 * produced by mapping over small arrays. Children nested in a sheet, screen or bubble use that
 * part's local coordinates, while siblings use the scene's. Later siblings cover earlier ones, so
 * their order matters. Tones come from context and useTones throws without a provider. Keys in the
 * closing map follow the component names.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Backdrop, Badge, Bubble, Cloud, Envelope, FLOOR, Gear, Laptop, Lines, Padlock, Page, Paper, Phone, Picture, Plant, PlayMark, Shadow, Spark } from './parts';
import { useTones } from './tones';

/**
 * A pencil drawn upright with its point near the origin, at (0, -2). SVG applies the rightmost
 * transform first, so it turns about the point and is then moved: x and y say where it writes, and
 * turn, in degrees, only swings the shaft, clockwise when positive.
 */
const Pencil = ({ x, y, turn }: { x: number; y: number; turn: number }) => {
  const tones = useTones();
  // The body already tapers to the point. The dark tip repeats that triangle from y -16 to -2 and
  // has to come last, or the accent colour would cover it.
  return (
    <G transform={`translate(${x} ${y}) rotate(${turn})`}>
      <Path d="M-6,-70h12v54l-6,14l-6,-14z" fill={tones.accent} />
      <Path d="M-6,-74a5,5 0 0 1 5,-5h2a5,5 0 0 1 5,5v8h-12z" fill={tones.deep} />
      <Path d="M-6,-16h12l-6,14z" fill={tones.ink} />
    </G>
  );
};

/**
 * Windows are short thick strokes, not rectangles: h12 with a width of 11 gives a 12 by 11 pane,
 * which relies on the default butt caps. The lowest row of the tall tower leaves out its middle
 * pane, above the door. That tower covers the last 10 units of the lower building's left side.
 */
const Building = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Cloud x={82} y={62} scale={0.7} />
      <Rect x={180} y={86} width={62} height={92} rx={4} fill={tones.mid} />
      <Path d="M194,102h10M216,102h10M194,120h10M216,120h10M194,138h10M216,138h10" stroke={tones.paper} strokeWidth={8} />
      <Rect x={106} y={38} width={84} height={140} rx={5} fill={tones.accent} />
      <Rect x={98} y={34} width={100} height={10} rx={5} fill={tones.deep} />
      <Path d="M120,62h12M142,62h12M164,62h12M120,84h12M142,84h12M164,84h12M120,106h12M142,106h12M164,106h12M120,128h12M164,128h12" stroke={tones.pale} strokeWidth={11} />
      <Path d="M136,178v-34a4,4 0 0 1 4,-4h16a4,4 0 0 1 4,4v34z" fill={tones.paper} />
      <Path d="M148,142v36" stroke={tones.line} strokeWidth={1.5} />
      <Plant x={78} />
      <Plant x={262} scale={0.8} />
    </>
  );
};

/**
 * The ring chart is a full pale circle with an accent arc over it. The arc runs clockwise from the
 * top to (119.1, 65), about 251 of 360 degrees or 70 percent.
 */
const Charts = () => {
  const tones = useTones();
  // The arc's end point has to lie on the circle of radius 22 around (140, 58), and its large-arc
  // flag must be 1 while the share is above half. For a smaller share the flag becomes 0,
  // otherwise the arc would bulge round a different centre.
  return (
    <>
      <Backdrop />
      <Shadow x={160} width={180} />
      <Page x={66} y={44} width={188} height={124}>
        <Path d="M20,106v-24M40,106v-44M60,106v-32M80,106v-62" stroke={tones.mid} strokeWidth={11} strokeLinecap="round" />
        <Path d="M18,66l22,-18l20,8l26,-24" stroke={tones.deep} strokeWidth={3.5} strokeLinecap="round" strokeLinejoin="round" fill="none" />
        <Circle cx={140} cy={58} r={22} stroke={tones.pale} strokeWidth={12} fill="none" />
        <Path d="M140,36a22,22 0 1 1 -20.9,29" stroke={tones.accent} strokeWidth={12} fill="none" />
        <Lines x={116} y={98} width={48} count={2} gap={9} />
      </Page>
      <Badge x={250} y={54} radius={14} mark="plus" />
    </>
  );
};

/**
 * The books are 15 high and stacked upwards from y 177, at 162, 147 and 132, with uneven x for a
 * loose pile. The cap's board comes after its base and hides the base's upper edge, and the tassel
 * comes last to hang over both.
 */
const Courses = () => {
  const tones = useTones();
  // Contents of the laptop are in its local units: the play mark at (41, 29) is the centre of the
  // pale area, 8 + 33 and 8 + 21.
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
 * The outer sheets fan out by turning 11 degrees in opposite directions about pivots at y 170,
 * just below their lower edges at 162. Pivots and sheets are mirrored about x 160, so a change on
 * one side needs its counterpart on the other.
 */
const DifferentContentFiles = () => {
  const tones = useTones();
  // The play mark is a sibling of the middle sheet, so its position adds up the offsets: 112 + 10
  // + 38 = 160 and 44 + 10 + 28 = 82, the centre of the picture.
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
 * The page outline cuts its corner from (170, 38) to (200, 68), and the folded flap is a second
 * path along the same edge. The signature ends at (154, 150), and the pencil is placed just beyond
 * it, as if it had written the line.
 */
const Doc = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Shadow x={152} width={110} />
      <Path d="M104,46a8,8 0 0 1 8,-8h58l30,30v100a8,8 0 0 1-8,8h-80a8,8 0 0 1-8,-8z" fill={tones.paper} stroke={tones.line} strokeWidth={1.5} />
      <Path d="M170,38l30,30h-24a6,6 0 0 1-6,-6z" fill={tones.mid} />
      <Lines x={118} y={62} width={38} count={1} tone="accent" />
      <Lines x={118} y={82} width={68} count={3} gap={13} />
      <Path d="M120,154q8,-18 14,-4t10,-2t10,2" stroke={tones.deep} strokeWidth={3} strokeLinecap="round" fill="none" />
      <Pencil x={160} y={156} turn={42} />
      <Plant x={74} scale={0.9} />
    </>
  );
};

/**
 * The letter is a child of the open envelope, so it shares the envelope's scale of 1.27. Its
 * negative y of -14 starts it above the envelope's own origin, which lets it stick out at the top.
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
 * Nothing stands on the ground here, so the backdrop's floor is turned off and there is no shadow.
 */
const EmailSent = () => {
  const tones = useTones();
  // The plane is three triangles or folds that share the edge from the nose at (252, 38) to (178,
  // 100). If either point moves, it must move in all three paths, or gaps open between the wings.
  // The darkest fold is painted last.
  return (
    <>
      <Backdrop floor={false} />
      <Cloud x={92} y={70} scale={0.8} />
      <Cloud x={238} y={132} scale={0.9} />
      <Path d="M54,158c30,4 66,-4 70,-26c3,-17-24,-14-16,2c6,12 30,10 46,-8" stroke={tones.accent} strokeWidth={3} strokeDasharray="2 8" strokeLinecap="round" fill="none" />
      <Path d="M252,38l-52,102l-22,-40z" fill={tones.mid} stroke={tones.mid} strokeWidth={3} strokeLinejoin="round" />
      <Path d="M252,38l-108,42l34,20z" fill={tones.accent} stroke={tones.accent} strokeWidth={3} strokeLinejoin="round" />
      <Path d="M252,38l-74,62l-4,34l14,-18z" fill={tones.deep} stroke={tones.deep} strokeWidth={2} strokeLinejoin="round" />
    </>
  );
};

/**
 * The text beside the picture and the long line below end at the same right edge: 100 + 64 and 14
 * + 150 both give 164.
 */
const Generic = () => (
  <>
    <Backdrop />
    <Shadow x={160} width={180} />
    <Page x={70} y={46} width={180} height={120}>
      <Picture x={14} y={28} width={74} height={50} />
      <Lines x={100} y={34} width={64} count={4} gap={13} />
      <Lines x={14} y={94} width={150} count={1} tone="pale" />
      <Lines x={14} y={106} width={90} count={1} tone="pale" />
    </Page>
    <Plant x={252} scale={1.1} />
  </>
);

/**
 * The folder is a sandwich: its dark back, then the sheet, then the accent front. The front begins
 * at y 114 and the sheet at 96, so 18 units of paper stay visible, and the line inside at 96 + 12
 * = 108 falls within that strip.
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
 * Each slider is a pale track of 100, a filled part and a knob at the end of the fill. Row 0 has
 * length 68, so its knob sits at x 20 + 68 = 88.
 */
const LmsConfiguration = () => {
  const tones = useTones();
  // The array of lengths is written twice, for fill and knob, and is matched to the rows by index.
  // Both copies must agree and need an entry per row: without one the knob falls back to x 20, but
  // the path string would contain the word undefined. Lengths belong between 0 and 100 to stay on
  // the track.
  return (
    <>
      <Backdrop />
      <Shadow x={150} width={170} />
      <Page x={66} y={46} width={164} height={120}>
        {[38, 66, 94].map((y, index) => (
          <G key={y}>
            <Path d={`M20,${y}h100`} stroke={tones.pale} strokeWidth={5} strokeLinecap="round" />
            <Path d={`M20,${y}h${[68, 30, 50][index]}`} stroke={tones.mid} strokeWidth={5} strokeLinecap="round" />
            <Circle cx={20 + ([68, 30, 50][index] ?? 0)} cy={y} r={8} fill={tones.accent} />
          </G>
        ))}
      </Page>
      <Gear x={228} y={144} scale={1.3} turn={8} />
      <Gear x={254} y={94} scale={0.8} turn={24} tone="mid" />
    </>
  );
};

/**
 * The played part of the bar covers 58 of 132 units, about 44 percent, and the knob at x 76 sits
 * over its end at 74, so the two values change together. The play mark is centred on the video: 78
 * + 8 + 74 = 160 and 56 + 8 + 36 = 100.
 */
const MediaContent = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Paper x={78} y={56} width={164} height={104} radius={10}>
        <Rect x={8} y={8} width={148} height={72} rx={5} fill={tones.pale} />
        <Path d="M16,92h132" stroke={tones.pale} strokeWidth={5} strokeLinecap="round" />
        <Path d="M16,92h58" stroke={tones.accent} strokeWidth={5} strokeLinecap="round" />
        <Circle cx={76} cy={92} r={6} fill={tones.accent} />
      </Paper>
      <PlayMark x={160} y={100} radius={21} />
      <Paper x={48} y={112} width={54} height={44}>
        <Picture x={7} y={7} width={40} height={30} />
      </Paper>
      <Circle cx={250} cy={66} r={24} fill={tones.deep} />
      <Path d="M245,76v-20l13,-3v19" stroke={tones.paper} strokeWidth={3} strokeLinejoin="round" fill="none" />
      <Circle cx={242} cy={76} r={4} fill={tones.paper} />
      <Circle cx={255} cy={72} r={4} fill={tones.paper} />
    </>
  );
};

/**
 * The bubbles are mirrored about x 160: one spans 56 to 116, the other 204 to 264. The accent
 * bubble needs its lines in the paper tone to stand out, so those two tones change as a pair.
 */
const Mobile = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Shadow x={160} width={80} />
      <Phone x={125} y={42} scale={1.11}>
        <Picture x={10} y={20} width={42} height={30} />
        <Lines x={10} y={60} width={42} count={2} gap={9} />
        <Rect x={10} y={84} width={42} height={12} rx={6} fill={tones.accent} />
      </Phone>
      <Bubble x={56} y={52} width={60} height={40} flip>
        <Lines x={12} y={15} width={36} count={2} gap={10} tone="mid" />
      </Bubble>
      <Bubble x={204} y={84} width={60} height={40} tone="accent">
        <Lines x={12} y={15} width={36} count={2} gap={10} tone="paper" />
      </Bubble>
    </>
  );
};

/**
 * The phone's contents keep the same column as in Mobile, x 10 and width 42, because scale alone
 * makes the device smaller. The phone follows the laptop so that it stands in front, and the arrow
 * ends at y 81, above the phone's top at 94.
 */
const MultiDevice = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Shadow x={160} width={200} />
      <Laptop x={148} y={FLOOR - 1} scale={1.15}>
        <Rect x={8} y={8} width={50} height={34} rx={3} fill={tones.pale} />
        <PlayMark x={33} y={25} radius={9} />
        <Lines x={66} y={14} width={46} count={3} gap={11} />
        <Lines x={8} y={56} width={60} count={1} tone="mid" />
      </Laptop>
      <Phone x={222} y={94} scale={0.69}>
        <Picture x={10} y={22} width={42} height={30} />
        <Lines x={10} y={66} width={42} count={3} gap={12} />
      </Phone>
      <Path d="M206,60q20,0 26,20M226,74l6,7l6,-7" stroke={tones.accent} strokeWidth={3.5} strokeLinecap="round" strokeLinejoin="round" fill="none" />
    </>
  );
};

/**
 * Dots are spaced 20 apart from x 26, so five of them end at 106 and the cursor takes the next
 * slot at 126. With another number of dots the cursor belongs at 26 + 20 times that number.
 */
const Password = () => {
  const tones = useTones();
  // The key is drawn upright around the centre of its ring, since a circle without cx and cy sits
  // at the origin, and is then tilted and moved as a group. Its shaft starts at 14, inside the
  // ring's stroke, which reaches 16.5.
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
 * The record dot at (60, 37) lies midway between the viewfinder brackets at x 10 and 110. The
 * label is a pill because its radius of 12 is half of its height, and its dot and line share the
 * middle height, 42 + 12 = 54.
 */
const RecordScreen = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Shadow x={160} width={180} />
      <Laptop x={160} y={FLOOR - 1} scale={1.35}>
        <Path d="M10,22v-10h12M98,10h12v12M110,52v12h-12M22,64h-12v-12" stroke={tones.mid} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" fill="none" />
        <Circle cx={60} cy={37} r={17} fill={tones.pale} />
        <Circle cx={60} cy={37} r={10} fill={tones.accent} />
      </Laptop>
      <Rect x={208} y={42} width={58} height={24} rx={12} fill={tones.deep} />
      <Circle cx={222} cy={54} r={4.5} fill={tones.paper} />
      <Lines x={232} y={54} width={24} count={1} tone="paper" />
    </>
  );
};

/**
 * Cards of 64 start every 76 units, at 52, 128 and 204, which leaves gaps of 12. Index 1 is the
 * chosen card: it is taller, starts higher and has an accent picture.
 */
const Select = () => {
  const tones = useTones();
  // The frame, badge and cursor are fixed to the middle card and don't follow the index. The frame
  // lies 3 units outside it on every side: 128 - 3, 48 - 3, 64 + 6 and 106 + 6. To choose another
  // card, move all three as well as the conditions.
  return (
    <>
      <Backdrop />
      {[0, 1, 2].map((card) => (
        <Paper key={card} x={52 + card * 76} y={card === 1 ? 48 : 62} width={64} height={card === 1 ? 106 : 88}>
          <Rect x={9} y={9} width={46} height={card === 1 ? 42 : 30} rx={4} fill={card === 1 ? tones.accent : tones.pale} />
          <Lines x={9} y={card === 1 ? 64 : 52} width={46} count={3} gap={11} />
        </Paper>
      ))}
      <Rect x={125} y={45} width={70} height={112} rx={11} stroke={tones.accent} strokeWidth={4} fill="none" />
      <Badge x={192} y={50} radius={13} mark="check" />
      <Path d="M168,126l34,14l-14,6l9,15l-7,4l-9,-15l-10,10z" fill={tones.ink} stroke={tones.paper} strokeWidth={3} strokeLinejoin="round" />
    </>
  );
};

/**
 * Rows are 30 apart, at y 76, 106 and 136. The test row < 2 appears twice, for the box colour and
 * the tick, and both must agree: the tick is in the paper tone and would hardly show on a pale
 * box.
 */
const Survey = () => {
  const tones = useTones();
  // This pencil is drawn in place, with its point at the group's origin like the shared one, but
  // it is wider and has a wooden cone. The cone's colour is fixed and doesn't follow the accent.
  // Body, cone and dark tip are painted in that order because each covers the end of the one
  // before.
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

/** Devices, documents and tools. */
export const things = {
  Building,
  Charts,
  Courses,
  DifferentContentFiles,
  Doc,
  EmailReceived,
  EmailSent,
  Generic,
  GoogleDrive,
  LmsConfiguration,
  MediaContent,
  Mobile,
  MultiDevice,
  Password,
  RecordScreen,
  Select,
  Survey,
};
