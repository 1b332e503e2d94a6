/**
 * Holds the three texts that the HtmlBody samples render: a well-formed school letter, a page of
 * awkward and hostile markup, and plain text without tags. They are constants built once when the
 * module loads. In the letter, 'III' spans two rows, so the Relay row carries only two cells of
 * its own, and the closing row spans all three columns.
 */
export const letter = `<p style="text-align:center"><span style="font-size:20px"><strong>Annual Sports Day</strong></span></p>
<p>Dear <b>Parents</b>,</p>
<p style="text-align:justify">The annual sports day will be held on <span style="background-color:yellow">Saturday, 12 December</span> at the <span style="color:#c00">main ground</span>. Students of classes <i>III to VIII</i> take part; H<sub>2</sub>O and snacks are provided for 10<sup>2</sup> runners on the 1<sup>st</sup> track.</p>
<p>&nbsp;</p>
<ul><li>White uniform and sports shoes</li><li>Water bottle<ol type="a"><li>no glass</li><li>with the name on it, so that it finds its way home again</li></ol></li></ul>
<table border="1" style="width:700px"><tr bgcolor="#164173"><th style="color:#fff">Class</th><th style="color:#fff">Event</th><th style="color:#fff">Time</th></tr>
<tr><td rowspan="2">III</td><td>Sack race</td><td>09:00 AM</td></tr><tr><td>Relay</td><td>09:45 AM</td></tr>
<tr><td>IV - V</td><td>100 m run, long jump and the parents' tug of war</td><td>10:30 AM</td></tr><tr><td colspan="3" align="center">Prize distribution</td></tr></table>
<p>More at <a href="https://school.example/sports">our page</a> or call <a href="tel:+911234567890">the office</a>.</p>
<hr><p style="color:white;background:navy">Registration closes on Friday</p>
<p>Thanks<br>Principal</p>`;

/**
 * Encoding turns the quotes and angle brackets into percent codes, so the picture can sit inside a
 * double-quoted src attribute. It also encodes the # of the colours, which would otherwise start a
 * URL fragment and cut the picture short.
 */
const picture = `data:image/svg+xml;utf8,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="640" height="360"><rect width="640" height="360" fill="#7cc6ee"/><circle cx="520" cy="90" r="46" fill="#ffd75e"/><path d="M0 300 180 150l120 110 90-70 250 170H0z" fill="#3f8f5f"/></svg>',
)}`;

/**
 * Each active part writes a different word to window.__ran or its parent's, so the value left
 * there tells which one ran. The repeated word makes 97 unbroken characters with its leading A, to
 * test wrapping. The line breaks and indents inside the pre element are part of the text, so
 * reformatting this literal changes the sample.
 */
export const awkward = `<div style="font-family:'Times New Roman';font-size:9pt;position:fixed;top:0"><div>Sent from a word processor</div><div><br></div><div>A${'verylongword'.repeat(8)} does not push the page aside.</div></div>
<center><img src="${picture}" alt="Hills"></center><p>Formula: <img src="${picture}" width="40" height="22" alt="hill"> stands in the line.</p>
<img src="http://127.0.0.1:9/gone.png" alt="A picture that cannot be loaded">
<table border="1"><tr>${['Adm. No.', 'Student', 'Mathematics', 'Physics', 'Chemistry', 'Remarks'].map(title => `<th>${title}</th>`).join('')}</tr><tr><td>1024</td><td>Aarav Sharma</td><td>91</td><td>88</td><td>79</td><td>Has worked steadily and asks good questions in class</td></tr></table>
<table style="width:100%"><tr><td><b>Class teacher</b></td><td align="right"><b>Principal</b></td></tr></table>
<blockquote><h3>On 3 March the office wrote</h3><pre>Bus 12
  07:10  Lake Road
  07:25  School</pre></blockquote>
<script>window.__ran = 'script'</script><img src="x" onerror="window.__ran = 'handler'"><iframe srcdoc="<script>parent.__ran = 'frame'</script>"></iframe>
<svg onload="window.__ran = 'svg'"></svg><p onclick="window.__ran='click'">Hostile parts of this page are left out. <a href="javascript:window.__ran='link'">No link</a></p>`;

/**
 * Has single and double line breaks but no markup, so the sample shows how HtmlBody lays out bare
 * newlines.
 */
export const plain =
  'Dear Parents,\n\nThe school stays closed tomorrow.\nBuses run again on Monday.\n\nOffice';
