// The pictures of content that has none of its own, drawn from the parts of the app's illustrations.
import type { ReactElement, ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { Badge, Laptop, Lines, Page, Paper, Picture, PlayMark } from 'App/Components/Media/SvgIllustrations/parts';
import { Person } from 'App/Components/Media/SvgIllustrations/people';
import { TonesContext, makeTones, useTones } from 'App/Components/Media/SvgIllustrations/tones';

/** Cards crop to their own shape: whatever matters stands in the middle 180 x 140. */
const Frame = ({ color, children }: { color: string; children: ReactNode }) => {
  const tones = makeTones(color);
  return (
    <Svg width={640} height={360} viewBox="0 0 320 180">
      <Rect x={0} y={0} width={320} height={180} fill={tones.pale} />
      <Circle cx={160} cy={90} r={80} fill={tones.paper} opacity={0.35} />
      <Path d="M0,150q80,-30 160,-8t160,-14v52h-320z" fill={tones.mid} opacity={0.35} />
      <TonesContext value={tones}>{children}</TonesContext>
    </Svg>
  );
};

const File = ({ children }: { children: ReactNode }) => {
  const tones = useTones();
  return (
    <G transform="translate(117 32)">
      <Path d="M0,11a8,8 0 0 1 8,-8h52l26,26v82a8,8 0 0 1-8,8h-70a8,8 0 0 1-8,-8z" fill={tones.ink} opacity={0.08} />
      <Path d="M0,8a8,8 0 0 1 8,-8h52l26,26v82a8,8 0 0 1-8,8h-70a8,8 0 0 1-8,-8z" fill={tones.paper} />
      <Path d="M60,0l26,26h-20a6,6 0 0 1-6,-6z" fill={tones.mid} />
      {children}
    </G>
  );
};

/** A word of straight strokes, so that no font is needed. */
const Stamp = ({ letters }: { letters: string }) => {
  const tones = useTones();
  return (
    <G transform="translate(-12 62)">
      <Rect x={0} y={0} width={76} height={34} rx={7} fill={tones.accent} />
      <Path d={letters} stroke={tones.paper} strokeWidth={4.2} strokeLinecap="round" strokeLinejoin="round" fill="none" />
    </G>
  );
};

const Elearning = () => (
  <Laptop x={160} y={142} scale={1.15}>
    <Rect x={8} y={8} width={66} height={44} rx={4} fill={useTones().pale} />
    <PlayMark x={41} y={30} radius={12} />
    <Lines x={82} y={13} width={30} count={4} gap={11} />
    <Lines x={8} y={64} width={104} count={1} tone="pale" />
    <Lines x={8} y={64} width={56} count={1} tone="accent" />
  </Laptop>
);

const Ilt = () => (
  <>
    <Paper x={110} y={36} width={124} height={84}>
      <Path d="M16,64l24,-24l18,12l26,-30" stroke={useTones().accent} strokeWidth={5} strokeLinecap="round" strokeLinejoin="round" fill="none" />
      <Lines x={70} y={62} width={40} count={1} />
    </Paper>
    <Person x={108} y={128} bust scale={1.15} hair="bun" hairColor="brown" frontArm={[[26, -22], [40, -40]]} />
    <Rect x={64} y={126} width={192} height={9} rx={4.5} fill={useTones().deep} />
  </>
);

const LearningPlan = () => {
  const tones = useTones();
  return (
    <>
      <Path d="M92,136h92a22,22 0 0 0 0,-44h-56a20,20 0 0 1 0,-40h84" stroke={tones.paper} strokeWidth={13} strokeLinecap="round" fill="none" />
      <Path d="M92,136h92a22,22 0 0 0 0,-44h-30" stroke={tones.accent} strokeWidth={5} strokeLinecap="round" strokeDasharray="1 10" fill="none" />
      <Badge x={92} y={136} radius={15} mark="check" />
      <Badge x={154} y={92} radius={15} mark="check" />
      <Circle cx={216} cy={52} r={6} fill={tones.ink} />
      <Path d="M216,52v-34" stroke={tones.ink} strokeWidth={4} strokeLinecap="round" />
      <Path d="M216,18l28,9l-28,10z" fill={tones.accent} stroke={tones.accent} strokeWidth={2} strokeLinejoin="round" />
    </>
  );
};

const Playlist = () => {
  const tones = useTones();
  return (
    <>
      <Rect x={112} y={34} width={96} height={40} rx={8} fill={tones.mid} />
      <Rect x={102} y={44} width={116} height={40} rx={8} fill={tones.accent} />
      <Paper x={90} y={56} width={140} height={88} radius={10}>
        <PlayMark x={34} y={44} radius={18} />
        <Lines x={64} y={28} width={60} count={3} gap={16} />
      </Paper>
    </>
  );
};

const Link = () => {
  const tones = useTones();
  return (
    <Page x={88} y={38} width={144} height={104}>
      <G transform="translate(72 60) rotate(-35)">
        <Path d="M-4,-11h-16a11,11 0 0 0 0,22h16M4,-11h16a11,11 0 0 1 0,22h-16M-13,0h26" stroke={tones.accent} strokeWidth={7.5} strokeLinecap="round" fill="none" />
      </G>
    </Page>
  );
};

const Youtube = () => {
  const tones = useTones();
  return (
    <>
      <Rect x={100} y={50} width={120} height={84} rx={22} fill={tones.ink} opacity={0.08} />
      <Rect x={100} y={46} width={120} height={84} rx={22} fill={tones.accent} />
      <Path d="M148,70l32,18l-32,18z" fill={tones.paper} stroke={tones.paper} strokeWidth={5} strokeLinejoin="round" />
    </>
  );
};

const Videos = () => {
  const tones = useTones();
  return (
    <Paper x={84} y={38} width={152} height={104} radius={10}>
      <Rect x={8} y={8} width={136} height={72} rx={5} fill={tones.pale} />
      <PlayMark x={76} y={44} radius={21} />
      <Lines x={8} y={92} width={136} count={1} tone="pale" />
      <Lines x={8} y={92} width={54} count={1} tone="accent" />
      <Circle cx={62} cy={92} r={5.5} fill={tones.accent} />
    </Paper>
  );
};

const Ppt = () => {
  const tones = useTones();
  return (
    <>
      <Path d="M142,128l-14,24M178,128l14,24M160,32v-8" stroke={tones.deep} strokeWidth={5} strokeLinecap="round" />
      <Paper x={92} y={36} width={136} height={92} radius={6}>
        <Circle cx={40} cy={48} r={17} stroke={tones.mid} strokeWidth={11} fill="none" />
        <Path d="M40,31a17,17 0 0 1 13,28" stroke={tones.accent} strokeWidth={11} fill="none" />
        <Lines x={76} y={34} width={46} count={3} gap={13} />
      </Paper>
      <Path d="M86,36h148" stroke={tones.deep} strokeWidth={7} strokeLinecap="round" />
    </>
  );
};

const Document = () => (
  <File>
    <Lines x={14} y={24} width={34} count={1} tone="accent" />
    <Lines x={14} y={44} width={58} count={5} gap={13} />
  </File>
);

const Pdf = () => (
  <File>
    <Lines x={14} y={24} width={34} count={2} gap={13} />
    <Stamp letters="M13,25v-16h5a4.5,4.5 0 0 1 0,9h-5M32,9h4a8,8 0 0 1 0,16h-4zM54,25v-16h9M54,17h7" />
  </File>
);

const Excel = () => {
  const tones = useTones();
  return (
    <Paper x={92} y={38} width={136} height={104} radius={8}>
      <Path d="M0.75,26v-18a7.25,7.25 0 0 1 7.25,-7.250h120a7.25,7.25 0 0 1 7.25,7.250v18z" fill={tones.accent} />
      <Path d="M2,52h132M2,78h132M46,27v76M91,27v76" stroke={tones.line} strokeWidth={2} />
      <Lines x={10} y={14} width={26} count={1} tone="paper" />
      <Lines x={55} y={14} width={26} count={1} tone="paper" />
      <Lines x={100} y={14} width={26} count={1} tone="paper" />
      <Lines x={10} y={40} width={26} count={3} gap={26} tone="mid" />
      <Lines x={55} y={40} width={26} count={2} gap={26} />
      <Lines x={100} y={66} width={26} count={2} gap={26} />
    </Paper>
  );
};

const Image = () => (
  <Paper x={88} y={36} width={144} height={108} radius={8}>
    <Picture x={8} y={8} width={128} height={92} />
  </Paper>
);

const Audio = () => {
  const tones = useTones();
  return (
    <>
      <Path
        d="M90,80v20M108,64v52M126,76v28M144,46v88M162,60v60M180,38v104M198,66v48M216,54v72M234,80v20"
        stroke={tones.accent}
        strokeWidth={9}
        strokeLinecap="round"
      />
      <Path d="M90,80v20M126,76v28M162,60v60M198,66v48M234,80v20" stroke={tones.mid} strokeWidth={9} strokeLinecap="round" />
    </>
  );
};

const Archive = () => {
  const tones = useTones();
  return (
    <>
      <Rect x={102} y={74} width={116} height={70} rx={7} fill={tones.accent} />
      <Rect x={94} y={46} width={132} height={32} rx={7} fill={tones.deep} />
      <Path d="M156,50h8M156,62h8M160,56v0.100M156,74h8M156,86h8" stroke={tones.paper} strokeWidth={5} strokeLinecap="round" />
      <Rect x={150} y={94} width={20} height={24} rx={6} fill={tones.paper} />
    </>
  );
};

const Generic = () => (
  <Page x={84} y={36} width={152} height={108}>
    <Picture x={12} y={28} width={62} height={42} />
    <Lines x={86} y={34} width={52} count={3} gap={14} />
    <Lines x={12} y={84} width={126} count={1} tone="pale" />
    <Lines x={12} y={95} width={80} count={1} tone="pale" />
  </Page>
);

const draw = (color: string, Scene: () => ReactElement): ReactElement => (
  <Frame color={color}>
    <Scene />
  </Frame>
);

export const placeholders: Record<string, ReactElement> = {
  'placeholders/elearning': draw('#0068d9', Elearning),
  'placeholders/ilt': draw('#0b8a7d', Ilt),
  'placeholders/learningPlan': draw('#6a55d6', LearningPlan),
  'placeholders/playlist': draw('#c04f86', Playlist),
  'placeholders/linkAndExternalContent': draw('#2f7fb0', Link),
  'placeholders/youtube': draw('#dc4437', Youtube),
  'placeholders/videos': draw('#d1603d', Videos),
  'placeholders/ppt': draw('#d07a24', Ppt),
  'placeholders/document': draw('#4f6f95', Document),
  'placeholders/pdf': draw('#cb3f4e', Pdf),
  'placeholders/image': draw('#2c9a78', Image),
  'placeholders/excel': draw('#23894f', Excel),
  'placeholders/audio': draw('#8653c4', Audio),
  'placeholders/archive': draw('#8d7046', Archive),
  placeholder: draw('#64748f', Generic),
};
