// Each drawing stands on the point (0, 0) and is about 320 wide and 330 high. `time` runs from 0 to 1 in a film.

const GREEN = '#1F6F5C';
const DEEP = '#174F42';
const INK = '#17231F';
const STEEL = '#CBD5D1';
const SHINE = '#EEF3F1';
const COFFEE = '#5B3520';
const CREMA = '#D9A066';
const CLAY = '#C8623C';

const repeat = (count: number, draw: (index: number) => string) => Array.from({ length: count }, (_, i) => draw(i)).join('');
const clamp = (value: number) => Math.min(1, Math.max(0, value));
const shadow = (width: number) => `<ellipse cy="3" rx="${width}" ry="9" fill="${INK}" opacity=".13"/>`;

export const place = (x: number, y: number, scale: number, drawing: string): string => `<g transform="translate(${x} ${y}) scale(${scale})">${drawing}</g>`;

const bean = (x: number, y: number, turn: number, color = COFFEE): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn})"><ellipse rx="13" ry="9" fill="${color}"/><path d="M-11 1c7-5 14 4 22-2" fill="none" stroke="${CREMA}" stroke-width="1.6" stroke-linecap="round"/></g>`;

const steam = (time: number) => repeat(3, (i) => {
  const rise = (time * 2 + i / 3) % 1;
  return `<path d="M${-38 + i * 38} ${-rise * 34}c-16-20 16-32 0-54c-10-14 4-24 2-30" fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round" opacity="${Math.sin(rise * Math.PI).toFixed(2)}"/>`;
});

const smallCup = (color: string) => `<path d="M20-27h5a8 8 0 0 1 0 16h-7" fill="none" stroke="${color}" stroke-width="5"/><path d="M-23-34h46v12C23-8 14 0 6 0H-6c-8 0-17-8-17-22z" fill="${color}"/>`;

const basket = `<rect x="50" y="-40" width="120" height="22" rx="11" fill="${INK}"/><rect x="38" y="-36" width="26" height="14" fill="#9FADA8"/>
<path d="M-48-46h96l-6 34c-2 8-8 12-16 12h-52c-8 0-14-4-16-12z" fill="${STEEL}"/><rect x="-53" y="-51" width="106" height="10" rx="5" fill="${SHINE}"/>`;

export const machine = (time = 0.7): string => {
  const level = 30 * clamp(time * 1.15);
  const isPouring = time > 0.04 && time < 0.9;
  return `${shadow(170)}
${place(-72, -288, 0.9, smallCup('#fff'))}${place(-12, -288, 0.9, smallCup(CLAY))}${place(48, -288, 0.9, smallCup('#fff'))}
<rect x="-122" y="-200" width="244" height="180" fill="${DEEP}"/><rect x="-122" y="-200" width="244" height="36" fill="${INK}" opacity=".25"/>
<rect x="-132" y="-290" width="264" height="14" rx="7" fill="${STEEL}"/><rect x="-144" y="-280" width="288" height="102" rx="22" fill="${GREEN}"/>
<circle cx="-86" cy="-229" r="31" fill="${STEEL}"/><circle cx="-86" cy="-229" r="25" fill="#fff"/><path d="M-82-247a18 18 0 0 1 13 12" fill="none" stroke="#7FC4A4" stroke-width="6"/>
<path d="M-86-229v-18" stroke="${CLAY}" stroke-width="3.5" stroke-linecap="round" transform="rotate(${-110 + 152 * clamp(time * 4)} -86 -229)"/><circle cx="-86" cy="-229" r="4" fill="${INK}"/>
<g fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round"><path d="M-21-234c7-9 14-9 21 0s14 9 21 0"/><path d="M-21-222c7-9 14-9 21 0s14 9 21 0" opacity=".6"/></g>
${repeat(3, (i) => `<circle cx="${58 + i * 27}" cy="-229" r="9" fill="${i === 0 && isPouring ? '#F8E2B4' : DEEP}"/>`)}
<path d="M96-178v30l18 72" fill="none" stroke="${STEEL}" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>
<rect x="-40" y="-178" width="80" height="22" fill="#9FADA8"/>
${isPouring ? `<path d="M-8-118v78M8-118v78" stroke="${CREMA}" stroke-width="${(3.4 + Math.sin(time * 90) * 0.6).toFixed(2)}"/>` : ''}
<path d="M-8-114v-8h16v8" fill="none" stroke="#9FADA8" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/><g transform="translate(0 -122) scale(-.76 .76)">${basket}</g>
<path d="M-28-88h56l-5 48a8 8 0 0 1-8 7h-30a8 8 0 0 1-8-7z" fill="#fff" opacity=".4"/>
<rect x="-20" y="${-38 - level}" width="40" height="${level}" rx="4" fill="${COFFEE}"/><rect x="-20" y="${-40 - level}" width="40" height="${level / 3.5}" rx="3" fill="${CREMA}"/>
<rect x="-150" y="-34" width="300" height="30" rx="10" fill="${STEEL}"/><rect x="-150" y="-34" width="300" height="9" rx="4.5" fill="${SHINE}"/>
<path d="M-130-4h30v6h-30zM100-4h30v6h-30z" fill="${INK}"/>`;
};

export const grinder = (time = 0.84): string => `${shadow(110)}
<path d="M-72-318H72l-40 92h-64z" fill="#fff" opacity=".7"/>
${repeat(9, (i) => {
  const row = i < 2 ? 0 : i < 5 ? 1 : 2;
  const column = i - [0.5, 3, 6.5][row]!;
  return bean(column * 25, -240 - row * 20 + Math.sin(time * 70 + i * 2) * 1.5, i * 47 + Math.sin(time * 50 + i) * 8);
})}
<rect x="-78" y="-330" width="156" height="14" rx="7" fill="${INK}"/><rect x="-44" y="-228" width="88" height="18" rx="5" fill="${STEEL}"/>
<rect x="-52" y="-140" width="104" height="130" fill="${DEEP}"/><rect x="-68" y="-212" width="136" height="92" rx="20" fill="${GREEN}"/>
<rect x="-40" y="-188" width="80" height="40" rx="9" fill="${INK}"/><text y="-161" text-anchor="middle" font-size="20" font-weight="700" fill="#F8E2B4">${(18 * clamp(time * 1.2)).toFixed(1)} g</text>
${time < 0.85 ? repeat(12, (i) => `<circle cx="${((i * 7) % 13) - 6}" cy="${-108 + ((time * 9 + i / 12) % 1) * 46}" r="2.4" fill="${CREMA}"/>`) : ''}
<path d="M-18-120h36l-8 16h-20z" fill="${STEEL}"/><path d="M-36-56Q0 ${-56 - 44 * clamp(time * 1.2)} 36-56z" fill="#8A5632"/>
${place(0, -18, 0.8, basket)}<rect x="-80" y="-18" width="160" height="20" rx="9" fill="${GREEN}"/>
${bean(-118, -7, -12)}${bean(-146, -6, 16)}`;

export const tamper = (time = 0.2): string => {
  const press = Math.sin(clamp(time * 1.1) * Math.PI) ** 2;
  return place(-70, 0, 1.4, `${shadow(84)}<path d="M-44-58Q0 ${-58 - 34 * (1 - clamp((time - 0.3) * 7))} 44-58z" fill="#8A5632"/>
<g transform="translate(0 ${-116 + press * 64})"><path d="M-10-30c0-20-16-30-16-50a26 26 0 0 1 52 0c0 20-16 30-16 50z" fill="${CLAY}"/><path d="M-14-84a15 15 0 0 1 11-12" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".5"/>
<path d="M-11-31h22c3 9 14 13 33 15V0h-88v-16c19-2 30-6 33-15z" fill="#9FADA8"/><path d="M-44-14h88V0h-88z" fill="${STEEL}"/></g>
${place(0, -10, 1, basket)}<rect x="-70" y="-10" width="140" height="12" rx="6" fill="${DEEP}"/>`);
};

export const cup = (time = 0.3): string => `${shadow(160)}${place(0, -215, 1, steam(time))}
<ellipse cy="-16" rx="158" ry="22" fill="${DEEP}"/><ellipse cy="-22" rx="158" ry="22" fill="${GREEN}"/>
<path d="M100-140h22a34 34 0 0 1 0 68H80" fill="none" stroke="${SHINE}" stroke-width="18"/>
<path d="M-112-165h224c0 90-40 145-84 145h-56c-44 0-84-55-84-145z" fill="#fff"/><path d="M112-165c0 90-40 145-84 145H4c50-20 78-70 80-145z" fill="${SHINE}"/>
<g fill="none" stroke="${GREEN}" stroke-width="6" stroke-linecap="round"><path d="M-32-88c11-13 21-13 32 0s21 13 32 0"/><path d="M-32-70c11-13 21-13 32 0s21 13 32 0" opacity=".5"/></g>
<ellipse cy="-165" rx="112" ry="34" fill="${SHINE}"/><ellipse cy="-164" rx="101" ry="28" fill="#A9683A"/><ellipse cy="-163" rx="88" ry="23" fill="${CREMA}"/>
${place(0, -163, 0.5 + 0.5 * clamp(time * 4), '<path d="M0 17C-70-2-46-27 0-11 46-27 70-2 0 17z" fill="#FFF6E6"/>')}`;

const plant = `${shadow(50)}${repeat(7, (i) => `<path d="M0-70c-26-50-20-110 0-150 20 40 26 100 0 150z" fill="${i % 2 ? '#6BA690' : '#3F8A70'}" transform="rotate(${[-48, 48, -32, 32, -16, 16, 0][i]} 0 -60)"/>`)}
<path d="M-46-80h92L34 0h-68z" fill="${CLAY}"/><rect x="-52" y="-88" width="104" height="20" rx="6" fill="#D9774F"/>`;

const lamp = (x: number, length: number) => `<path d="M${x} 0v${length}" stroke="${INK}" stroke-width="3"/><circle cx="${x}" cy="${length + 40}" r="46" fill="#F8E2B4" opacity=".35"/><circle cx="${x}" cy="${length + 40}" r="13" fill="#FBEFD5"/><path d="M${x - 42} ${length + 40}a42 42 0 0 1 84 0z" fill="${CLAY}"/>`;

const view = (x: number, y: number, width: number) => `<g transform="translate(${x} ${y}) scale(${width / 300})"><rect width="300" height="220" fill="#DCEEF0"/><circle cx="215" cy="80" r="34" fill="#F8E2B4"/>
<path d="M0 140c60-50 100-20 160-10s90-30 140-20v110H0z" fill="#97C4B1"/><path d="M0 180c70-30 120 14 180 0s80-24 120-14v54H0z" fill="#6BA690"/><path d="M0 0h300v220H0zM150 0v220" fill="none" stroke="#fff" stroke-width="10" stroke-linejoin="round"/></g>`;

const room = (wall: string, floor: string, top: number) => `<rect width="960" height="540" fill="${wall}"/><rect y="${top}" width="960" height="${540 - top}" fill="${floor}"/>`;

const desk = (x: number, drawing: string) => `${place(x, 392, 0.42, drawing)}<path d="M${x - 90} 400v100M${x + 90} 400v100" stroke="${INK}" stroke-width="8" stroke-linecap="round"/><rect x="${x - 112}" y="392" width="224" height="14" rx="7" fill="#C99A66"/>`;

/** Whole pictures, 960 by 540. */
export const scenes = {
  showroom: `${room('#F4EBDD', GREEN, 450)}${repeat(24, (i) => `<path d="M${20 + i * 40} 460v80" stroke="${DEEP}" stroke-width="3"/>`)}${view(40, 80, 230)}${lamp(430, 30)}${lamp(860, 70)}
<rect y="440" width="960" height="20" fill="#C99A66"/>${place(620, 440, 0.98, machine())}${place(345, 440, 0.72, grinder(1))}${place(140, 440, 0.36, cup())}${place(865, 440, 0.66, plant)}`,
  classroom: `${room('#DCEBE4', '#E6D3B5', 440)}${view(40, 70, 230)}${view(690, 70, 230)}<rect x="320" y="50" width="320" height="190" rx="12" fill="${DEEP}"/>
<path d="M352 80v130h256" fill="none" stroke="#fff" stroke-width="3" opacity=".5"/><path d="M356 204c40 0 36-96 76-96h90c40 0 40 60 80 70" fill="none" stroke="#F8E2B4" stroke-width="6" stroke-linecap="round"/>
${desk(190, machine())}${desk(480, grinder(1))}${desk(770, machine(0.3))}`,
  beans: `<rect width="960" height="540" fill="#2E1A10"/>${place(0, 0, 3.4, repeat(170, (i) => bean((i % 17) * 18 + ((i * 37) % 9) - 6, Math.floor(i / 17) * 18 + ((i * 53) % 11) - 6, (i * i * 29) % 180, ['#5B3520', '#6F4327', '#4A2A18', '#80502E'][(i * 7 + (i >> 2)) % 4])))}`,
  cappuccino: `${room('#E9C9A4', '#C99A66', 430)}<path d="M325 430a230 230 0 1 1 310 0z" fill="#F4DDBF"/>${place(480, 470, 1.25, cup())}${place(210, 480, 1.6, bean(0, 0, -20) + bean(-30, 10, 25))}${place(760, 490, 1.6, bean(0, 0, 15))}`,
};
