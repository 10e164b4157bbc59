/** What people really make in a web editor, with its looks as the editor writes them. */
export const EDITOR_PAGE = `<h3 style="text-align: center"><span style="background-color: rgb(255, 255, 0)">Water first</span></h3>
<p>A boiler holds up to 10<sup>9</sup> grains of lime per m<sup>2</sup>, and H<sub>2</sub>O at 8&nbsp;&deg;dH brings more. See <a href="https://learning.example.com/water?id=3&lang=en">the table of hardness</a> for the 1<sup>st</sup> of May.</p>
<table border="1" style="border-collapse: collapse; width: 100%"><caption>Filters by hardness</caption>
<thead style="background-color: #0b3d5c"><tr><th style="color: #ffffff" rowspan="2">Machine</th><th style="color: #ffffff" colspan="2">Litres per filter</th></tr>
<tr><th style="color: white">8 &deg;dH</th><th style="color: white">16 &deg;dH</th></tr></thead>
<tbody><tr><td rowspan="2">Cove</td><td>4,000</td><td>2,000</td></tr><tr><td colspan="2" style="background: rgba(0, 0, 0, 0.06)">half of it with a mixer</td></tr>
<tr><td>Fjord</td><td bgcolor="#003300">9,000 <a href="https://learning.example.com">or more</a></td><td>4,500</td></tr></tbody></table>
<p style="text-align: center"><a style="background-color: #0b5cab; color: #ffffff; padding: 12px 24px; border-radius: 6px; text-decoration: none" href="https://learning.example.com/order">Order a filter</a></p>
<table><tr><td style="background-color: #1f2933"><p style="color: #fff"><strong>Never</strong> open the valve while it is hot.</p></td></tr></table>
<ol><li>Close the tap.<ul><li style="list-style-type: none">It turns to the right.</li></ul></li><li>Drain the hose.</li></ol>
<p class="MsoNormal" style="font-size: 8pt; font-family: Calibri; color: #000000">Pasted from a letter.<o:p></o:p></p>`;
