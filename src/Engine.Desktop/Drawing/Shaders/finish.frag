// The last touch: smooth edges, glow, contrast, and blur where it is wanted.
// SIMPLE only blurs. Alpha says how much of a pixel is scene: the rest is interface, and stays as it is.
in vec2 place;

out vec4 pixel;

uniform sampler2D picture;
uniform sampler2D blurred;
uniform float blur;            // 0 to 1, everywhere
uniform float miniature;       // 0 to 1, above and below a band that stays sharp
uniform float vignette;        // how much darker the corners are

const vec4 brightness = vec4(0.299, 0.587, 0.114, 0.5);

/// A neighbour of this pixel, as it is: mixing it with others would take longer.
vec4 neighbour(int right, int up) {
    ivec2 last = textureSize(picture, 0) - 1;
    return texelFetch(picture, clamp(ivec2(place * (last + 1)) + ivec2(right, up), ivec2(0), last), 0);
}

/// The colour here, mixed along an edge if one runs through.
vec4 smoothEdges(vec4 here) {
    float lowLeft = dot(neighbour(-1, -1), brightness);
    float lowRight = dot(neighbour(1, -1), brightness);
    float highLeft = dot(neighbour(-1, 1), brightness);
    float highRight = dot(neighbour(1, 1), brightness);
    float middle = dot(here, brightness);
    float darkest = min(middle, min(min(lowLeft, lowRight), min(highLeft, highRight)));
    float brightest = max(middle, max(max(lowLeft, lowRight), max(highLeft, highRight)));
    if (brightest - darkest <= max(0.04, (brightest - 0.5) * 0.10))
        return here;

    vec2 along = vec2((highLeft + highRight) - (lowLeft + lowRight), (lowLeft + highLeft) - (lowRight + highRight));
    float least = max((lowLeft + lowRight + highLeft + highRight - 2.0) * 0.03125, 0.0078);
    along = clamp(along / (min(abs(along.x), abs(along.y)) + least), -6.0, 6.0) / textureSize(picture, 0);
    vec4 near = 0.5 * (texture(picture, place + along / 6.0) + texture(picture, place - along / 6.0));
    vec4 wide = near * 0.5 + 0.25 * (texture(picture, place + along * 0.5) + texture(picture, place - along * 0.5));
    float result = dot(wide, brightness);
    return result < darkest || result > brightest ? near : wide;
}

/// Without most of what only this pixel has: a sliver of something thinner, such as the side of a mat.
vec3 calm(vec3 here) {
    vec3 left = neighbour(-1, 0).rgb, right = neighbour(1, 0).rgb, below = neighbour(0, -1).rgb, above = neighbour(0, 1).rgb;
    vec3 darkest = min(min(left, right), min(below, above)), brightest = max(max(left, right), max(below, above));
    return mix(here, clamp(here, darkest, brightest), 0.75);
}

void main() {
    vec4 plain = neighbour(0, 0);
#ifdef SIMPLE
    pixel = vec4(mix(plain.rgb, texture(blurred, place).rgb, blur * plain.a), 1.0);
#else
    vec3 soft = texture(blurred, place).rgb;
    float fromBand = abs(place.y - 0.42);
    vec3 color = mix(calm(smoothEdges(plain).rgb), soft, max(blur, miniature * 0.65 * smoothstep(0.24, 0.62, fromBand)));

    vec3 glow = max(soft - 0.80, 0.0) * 1.6;
    color = 1.0 - (1.0 - color) * (1.0 - glow * 0.8);
    color = mix(color, color * color * (3.0 - 2.0 * color), 0.18);
    vec2 fromMiddle = place - 0.5;
    color *= 1.0 - dot(fromMiddle, fromMiddle) * vignette;
    pixel = vec4(mix(plain.rgb, color, plain.a), 1.0);
#endif
}
