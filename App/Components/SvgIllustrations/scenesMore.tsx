import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';

import {
  Backdrop, Badge, Bubble, Clock, Cloud, Envelope, FLOOR, Gear, Laptop, Lines, Magnifier, Padlock, Page, Paper, Phone, Picture, Plant, PlayMark, Shadow,
} from './parts';
import { Person } from './people';
import { useTones } from './tones';

const Accessibility = () => {
  const tones = useTones();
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

const Charts = () => {
  const tones = useTones();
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

const Coronavirus = () => {
  const tones = useTones();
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

const CoursesComputer = () => {
  const tones = useTones();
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

const Pencil = ({ x, y, turn }: { x: number; y: number; turn: number }) => {
  const tones = useTones();
  return (
    <G transform={`translate(${x} ${y}) rotate(${turn})`}>
      <Path d="M-6,-70h12v54l-6,14l-6,-14z" fill={tones.accent} />
      <Path d="M-6,-74a5,5 0 0 1 5,-5h2a5,5 0 0 1 5,5v8h-12z" fill={tones.deep} />
      <Path d="M-6,-16h12l-6,14z" fill={tones.ink} />
    </G>
  );
};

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

const EmailSent = () => {
  const tones = useTones();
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

const Error403 = () => {
  const tones = useTones();
  return (
    <>
      <Backdrop />
      <Path d={`M90,${FLOOR - 12}v-74l-40,50h54`} stroke={tones.accent} strokeWidth={17} strokeLinecap="round" strokeLinejoin="round" fill="none" />
      <Padlock x={160} y={106} scale={1.7} />
      <Path d="M224,94q8,-8 22,-8a18,18 0 0 1 0,38h-8h8a20,20 0 0 1 0,42q-16,0-24,-9" stroke={tones.accent} strokeWidth={17} strokeLinecap="round" strokeLinejoin="round" fill="none" />
    </>
  );
};

const Explanation = () => {
  const tones = useTones();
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

const LmsConfiguration = () => {
  const tones = useTones();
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

const NoEmail = () => (
  <>
    <Backdrop />
    <Shadow x={160} width={150} />
    <Envelope x={90} y={50} scale={1.27} />
    <Badge x={226} y={86} radius={17} mark="minus" tone="deep" />
    <Plant x={62} scale={0.8} />
  </>
);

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

const Onboarding = () => {
  const tones = useTones();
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

const Select = () => {
  const tones = useTones();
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

export const scenesMore = {
  Accessibility,
  Building,
  Cart,
  Charts,
  Coronavirus,
  CoursesComputer,
  Doc,
  EmailSent,
  EmptyCart,
  Error403,
  Explanation,
  Generic,
  LmsConfiguration,
  MediaContent,
  Mobile,
  MultiDevice,
  NoEmail,
  NoNotifications,
  NoResultFound,
  NothingHere,
  Onboarding,
  PlaneMode,
  RecordScreen,
  RestrictAcess,
  Searching,
  Select,
  ServiceNotAvailable,
  TimeCounter,
};
