/** A phone needs no frame. */
export const showPhoneFrame = () => false;
