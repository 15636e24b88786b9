/// How far the wind moves something at a place that gives way by so many metres.
vec3 wind(vec3 place, float reach) {
    vec2 phase = fract(vec2(time * 0.25 + place.x * 0.11 + place.z * 0.06, time * 0.21 + place.z * 0.13));
    vec2 wave = abs(phase * 2.0 - 1.0);
    wave = wave * wave * (3.0 - 2.0 * wave) * 2.0 - 1.0; // as good as a sine, and cheaper
    return vec3(wave.x, 0.0, wave.y) * reach;
}
