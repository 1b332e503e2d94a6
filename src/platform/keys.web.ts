/** The space bar presses what can be ticked, chosen or switched; React Native for the browser only knows buttons. */
document.addEventListener('keydown', event => {
  const control = event.target instanceof HTMLElement ? event.target : undefined;
  if (
    event.key === ' ' &&
    control?.matches('[role=checkbox], [role=radio], [role=switch], [role=tab]')
  ) {
    event.preventDefault();
    control.click();
  }
});
