// Stands for react-native-svg when a drawing becomes a file: its elements are those of SVG.
import { createElement } from 'react';

const element = (name) => (attributes) => createElement(name, attributes);

export default (attributes) => createElement('svg', { xmlns: 'http://www.w3.org/2000/svg', ...attributes });
export const Circle = element('circle');
export const Ellipse = element('ellipse');
export const G = element('g');
export const Path = element('path');
export const Rect = element('rect');
