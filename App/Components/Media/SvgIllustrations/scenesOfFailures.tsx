/*
 * Composes the scenes for errors, closed access and lost connections, and exports them under their
 * component names for lookup. Each one takes no props, starts with the backdrop and then paints
 * its objects from back to front over it. Positions are absolute numbers on the 320 x 200 canvas,
 * picked so that objects meet the floor or overlap as intended; moving one object usually means
 * moving those drawn against it. Colours come from the shared tones, either directly or through
 * the parts.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Backdrop, Badge, CalendarSheet, Clock, Cloud, FLOOR, Gear, Lines, Padlock, Page, Phone, Plant, Shadow } from './parts';
import { useTones } from './tones';

/**
 * The figure 4 as one thick stroke, spanning x - 6 to x + 48. Its stem ends at FLOOR - 12 = 166,
 * and the round cap adds 8.5, so it stops at 174.5, just above the floor line.
 */
const Four = ({ x }: { x: number }) => <Path d={`M${x + 34},${FLOOR - 12}v-74l-40,50h54`} stroke={useTones().accent} strokeWidth={17} strokeLinecap="round" strokeLinejoin="round" fill="none" />;

/**
 * Both objects are placed by their lower edge. The phone ends at 46 + 122 * 1.08 = 177.76 and the
 * padlock at 139 + 38 = 177, so a new scale needs a new `y`. The disc and its bar use the phone's
 * own grid, where 31 is the middle.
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
 * No chosen days are passed, so the sheet stays blank. It covers x 92 to 216 and y 58 to 168,
 * which lets the cross sit on its upper right corner and the clock overlap the lower right one.
 * The clock comes to rest at 150 + 27 = 177.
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
 * The padlock stands in for the zero. Its body spans 106 to 106 + 38 * 1.7 = 170.6, close to the
 * height where the digits end. The 3 is a path of its own with the same stroke width as Four, so a
 * change of thickness has to be made in both.
 */
const Error403 = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Four x={56} />
      <Padlock x={160} y={106} scale={1.7} />
      <Path d="M224,94q8,-8 22,-8a18,18 0 0 1 0,38h-8h8a20,20 0 0 1 0,42q-16,0-24,-9" stroke={tones.accent} strokeWidth={17} strokeLinecap="round" strokeLinejoin="round" fill="none" />
    </>
  );
};

/**
 * The two fours span 50 to 104 and 216 to 270, which is even around the globe at 160. The globe's
 * ring ends at 129 + 41 + 4.5 = 174.5, level with the fours. The ring is painted after the disc
 * and the wavy bands to cover their edges, and the dashed trail with its paper plane goes on top.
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
 * Nothing stands here, so the floor is turned off. The slash comes after the signal arcs to strike
 * them out. The cables are painted before the plug halves and end inside them, at 104 and 216, so
 * no loose end shows. The prongs stop at 142 and the other half starts at 188; the small sparks
 * fill that gap.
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
 * The bar on the phone is a filled part over a track, 25 of 40 or 62.5 percent, and does not move.
 * The phone ends at 42 + 122 * 1.11 = 177.42. The wrench turns around its own origin at 84,132, so
 * its paths stay upright in the code.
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
 * The far wing comes before the hull and the near wing after it, which gives the plane its depth.
 * Negative degrees turn anticlockwise, so the nose on the right points up. The clouds and speed
 * lines are outside the group and stay level.
 */
const PlaneMode = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop floor={false} />
      <Cloud x={84} y={134} scale={0.95} />
      <Cloud x={236} y={60} scale={0.8} />
      <G transform="translate(160 102) rotate(-16)">
        <Path d="M-8,-6l-34,-46h16l48,44z" fill={tones.mid} />
        <Path d="M-82,-4l-14,-32h14l22,24h102c28,0 46,8 46,18s-18,14-46,14h-94c-14,0-26,-8-30,-24z" fill={tones.accent} />
        <Path d="M58,-11c14,2 24,7 28,13h-26z" fill={tones.paper} />
        <Circle cx={36} cy={-1} r={4} fill={tones.paper} />
        <Circle cx={20} cy={-1} r={4} fill={tones.paper} />
        <Circle cx={4} cy={-1} r={4} fill={tones.paper} />
        <Path d="M14,8l-44,48h18l56,-48z" fill={tones.deep} />
      </G>
      <Path d="M34,98h24M24,112h20" stroke={tones.mid} strokeWidth={4} strokeLinecap="round" />
    </>
  );
};

/**
 * The door is centred on 158, as is the badge. The barrier is painted after its posts and the door
 * so that it blocks both. Its stripes start 36 apart from x = 76 and are 16 wide; the last is 14
 * wide, to stay clear of the rounded end at 254.
 */
const RestrictAcess = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Shadow x={160} width={200} />
      <Path d="M124,178v-112a34,34 0 0 1 68,0v112z" fill={tones.deep} />
      <Path d="M132,178v-110a26,26 0 0 1 52,0v110z" fill={tones.mid} />
      <Circle cx={174} cy={124} r={4} fill={tones.paper} />
      <Path d="M84,173v-43M236,173v-43" stroke={tones.ink} strokeWidth={8} strokeLinecap="round" />
      <Rect x={66} y={120} width={188} height={24} rx={6} fill={tones.paper} stroke={tones.line} strokeWidth={1.5} />
      <Path d="M76,143l16,-22h16l-16,22zM112,143l16,-22h16l-16,22zM148,143l16,-22h16l-16,22zM184,143l16,-22h16l-16,22zM220,143l16,-22h14l-14,22z" fill={tones.accent} />
      <Badge x={158} y={80} radius={15} mark="minus" />
    </>
  );
};

/**
 * Three server units of height 36 start at 52, 94 and 136, leaving gaps of 6 and ending at 172.
 * Row 1, the middle one, gets the accent and a light lamp to single it out. The cable starts at x
 * = 202, the units' right edge (98 + 104), and ends in a pulled plug.
 */
const ServiceNotAvailable = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Shadow x={150} width={110} />
      {[0, 1, 2].map((row) => (
        <G key={row} transform={`translate(98 ${52 + row * 42})`}>
          <Rect x={0} y={0} width={104} height={36} rx={7} fill={row === 1 ? tones.accent : tones.deep} />
          <Circle cx={16} cy={18} r={4.5} fill={row === 1 ? tones.paper : tones.mid} />
          <Circle cx={30} cy={18} r={4.5} fill={tones.mid} />
          <Path d="M58,13h32M58,23h32" stroke={tones.mid} strokeWidth={3.5} strokeLinecap="round" />
        </G>
      ))}
      <Path d="M202,156c26,0 26,20 44,8" stroke={tones.ink} strokeWidth={4.5} strokeLinecap="round" fill="none" />
      <Path d="M242,156l16,-9l9,15l-16,9zM262,150l9,-5M267,158l9,-5" fill={tones.accent} stroke={tones.accent} strokeWidth={3.5} strokeLinecap="round" strokeLinejoin="round" />
      <Badge x={204} y={56} radius={17} mark="alert" />
      <Plant x={68} scale={0.9} />
    </>
  );
};

/**
 * The face uses the page's coordinates: eyes at 58 and 106 and a mouth from 64 to 100 are centred
 * on 82, half of the page's 164. The control point of the mouth is above its ends, which makes it
 * a frown. The gears come after the page to overlap its right side.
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

/** Something is broken, closed or out of reach. */
export const failures = {
  Denied,
  DateNotAvailable,
  Error403,
  Error404,
  InternetLost,
  MobileMaintenance,
  PlaneMode,
  RestrictAcess,
  ServiceNotAvailable,
  SomethingWrong,
};
