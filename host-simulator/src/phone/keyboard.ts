// On a phone a button leaves the keyboard with its field. The browser would end the typing before the press has counted.
document.addEventListener('mousedown', event => {
  const isTyping = document.activeElement?.matches('input, textarea');
  if (isTyping && event.target instanceof Element && event.target.closest('.surface [role=button]'))
    event.preventDefault();
});
