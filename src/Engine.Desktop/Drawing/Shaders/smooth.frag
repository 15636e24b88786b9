// Smooth edges for little: where one runs through a pixel, it is mixed with its neighbours along the edge.
in vec2 place;

out vec4 pixel;

uniform sampler2D picture;
uniform vec2 size;             // in pixels

void main() {
    ivec2 at = ivec2(place * size);
    vec3 here = texelFetch(picture, at, 0).rgb;
    vec3 left = texelFetch(picture, at - ivec2(1, 0), 0).rgb, right = texelFetch(picture, at + ivec2(1, 0), 0).rgb;
    vec3 below = texelFetch(picture, at - ivec2(0, 1), 0).rgb, above = texelFetch(picture, at + ivec2(0, 1), 0).rgb;
    float across = abs(right.g - left.g), upwards = abs(above.g - below.g); // green alone tells how bright a pixel is
    vec3 along = across > upwards ? above + below : left + right;
    vec3 darkest = min(min(left, right), min(below, above)), brightest = max(max(left, right), max(below, above));
    here = mix(here, clamp(here, darkest, brightest), 0.75); // a pixel alone is a sliver of something thinner
    pixel = vec4(mix(here, along * 0.5, clamp((across + upwards) * 4.0 - 0.2, 0.0, 0.6)), 1.0);
}
