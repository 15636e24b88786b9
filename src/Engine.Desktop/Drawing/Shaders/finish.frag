// The last touch: smooth edges, glow, contrast, and blur where it is wanted.
// SIMPLE only blurs. An OVERLAY has smooth edges and keeps its holes.
// In the others alpha says how much of a pixel is scene: the rest is interface, and stays as it is.
in vec2 place;

out vec4 pixel;

uniform sampler2D picture;
uniform vec2 texel;
uniform sampler2D blurred;
uniform float blur;            // 0 to 1, everywhere
uniform float miniature;       // 0 to 1, above and below a band that stays sharp
uniform float vignette;        // how much darker the corners are

float brightnessAt(vec2 offset) {
    return dot(texture(picture, place + offset * texel), vec4(0.299, 0.587, 0.114, 0.5));
}

/// The colour here, mixed along an edge if one runs through.
vec4 smoothEdges() {
    float lowLeft = brightnessAt(vec2(-1.0, -1.0));
    float lowRight = brightnessAt(vec2(1.0, -1.0));
    float highLeft = brightnessAt(vec2(-1.0, 1.0));
    float highRight = brightnessAt(vec2(1.0, 1.0));
    float middle = brightnessAt(vec2(0.0));
    float darkest = min(middle, min(min(lowLeft, lowRight), min(highLeft, highRight)));
    float brightest = max(middle, max(max(lowLeft, lowRight), max(highLeft, highRight)));
    if (brightest - darkest <= max(0.04, (brightest - 0.5) * 0.10))
        return texture(picture, place);

    vec2 along = vec2((highLeft + highRight) - (lowLeft + lowRight), (lowLeft + highLeft) - (lowRight + highRight));
    float least = max((lowLeft + lowRight + highLeft + highRight - 2.0) * 0.03125, 0.0078);
    along = clamp(along / (min(abs(along.x), abs(along.y)) + least), -6.0, 6.0) * texel;
    vec4 near = 0.5 * (texture(picture, place + along / 6.0) + texture(picture, place - along / 6.0));
    vec4 wide = near * 0.5 + 0.25 * (texture(picture, place + along * 0.5) + texture(picture, place - along * 0.5));
    float result = dot(wide, vec4(0.299, 0.587, 0.114, 0.5));
    return result < darkest || result > brightest ? near : wide;
}

void main() {
#if defined(OVERLAY)
    pixel = smoothEdges();
#elif defined(SIMPLE)
    vec4 plain = texture(picture, place);
    pixel = vec4(mix(plain.rgb, texture(blurred, place).rgb, blur * plain.a), 1.0);
#else
    vec4 plain = texture(picture, place);
    vec3 soft = texture(blurred, place).rgb;
    float fromBand = abs(place.y - 0.42);
    vec3 color = mix(smoothEdges().rgb, soft, max(blur, miniature * 0.65 * smoothstep(0.24, 0.62, fromBand)));

    vec3 glow = max(soft - 0.80, 0.0) * 1.6;
    color = 1.0 - (1.0 - color) * (1.0 - glow * 0.8);
    color = mix(color, color * color * (3.0 - 2.0 * color), 0.18);
    vec2 fromMiddle = place - 0.5;
    color *= 1.0 - dot(fromMiddle, fromMiddle) * vignette;
    pixel = vec4(mix(plain.rgb, color, plain.a), 1.0);
#endif
}
