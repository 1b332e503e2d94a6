/** The app takes its sizes once from its window, so on a desktop it gets a phone's window. */
const framePage = appUrl => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Tavlora App</title>
<style>
  html, body { height: 100%; margin: 0; overflow: hidden; }
  body {
    display: grid; grid-template-rows: 100%; place-items: center;
    background: radial-gradient(120% 90% at 50% 0%, #f4f7fb 0%, #d9e2ee 100%);
  }
  .phone {
    padding: 12px; border-radius: 30px; background: #10151d;
    box-shadow: 0 0 0 1.5px #39414e, 0 30px 70px -20px rgb(22 65 115 / 45%), 0 8px 20px rgb(16 21 29 / 18%);
  }
  iframe { display: block; width: 414px; height: 874px; border: 0; border-radius: 18px; background: #fff; }
  @media (prefers-color-scheme: dark) {
    body { background: radial-gradient(120% 90% at 50% 0%, #27303d 0%, #12161d 100%); }
  }
</style>
<div class="phone"><iframe title="Tavlora App" allow="camera; microphone; geolocation; clipboard-write; fullscreen; autoplay"></iframe></div>
<script>
  const app = ${JSON.stringify(appUrl)} + '/' + location.search;
  if (innerWidth < 500) {
    location.replace(app);
  } else {
    document.querySelector('iframe').src = app;
    const phone = document.querySelector('.phone');
    const fit = () => { phone.style.scale = Math.min(1, (innerHeight - 32) / phone.offsetHeight); };
    addEventListener('resize', fit);
    fit();
  }
</script>
</html>
`;

// The page decides as it loads: a window narrower than 500 pixels is replaced by the app itself,
// so Back does not return to the frame; a wider one loads the app in the iframe, and both pass the
// query on. The phone is 898 pixels high with its padding, so a window of 700 scales it to 668 /
// 898, about 0.74. offsetHeight ignores scale, so repeated resizes don't add up.
module.exports = {framePage};
