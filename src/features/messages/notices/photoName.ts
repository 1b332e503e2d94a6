/** What notices call a photo without a name: counted from 1 from the camera and from 0 from the gallery. */
export const photoName = (name: string) =>
  name
    .replace(/^image_FromCamera(\d+)$/, (_, place) => `image_${Number(place) + 1}`)
    .replace(/^image_FromGallery(\d+)$/, 'image_$1');
