// Everything here has premultiplied alpha: what covers and what only adds light are drawn in one go.
// Some machines run all branches for each pixel. So what costs much is done once, for whatever shape it is, and what lies ON_GROUND has a program of its own.
#include light.glsl
#include behind.glsl
#include shapes.glsl

in vec3 spot;
in vec4 color;
in vec3 lampGlow;
in vec2 cloudPlace;
in float aboveGround;
flat in int shape;
flat in vec3 look;
flat in float clearness;

uniform vec3 sunInView;        // towards the sun, as the camera sees it

out vec4 pixel;

/// Colour that covers what is behind in part, and adds to it in part.
vec4 layer(vec3 shown, float alpha, float shine) {
    return vec4(shown * alpha, alpha * (1.0 - shine));
}

vec3 fire(vec3 smoke, float heat) {
    vec3 light = mix(smoke, vec3(1.5, 0.20, 0.03), smoothstep(0.05, 0.30, heat));
    light = mix(light, vec3(3.8, 1.15, 0.10), smoothstep(0.25, 0.55, heat));
    return mix(light, vec3(6.5, 4.5, 1.6), smoothstep(0.55, 1.0, heat));
}

/// A ball of cotton: round for the light, and eaten away from its edge.
vec4 puff(float distance2, vec3 cloud) {
    float wear = look.x;
    float heat = look.y;
    float body = 1.0 - distance2 + (cloud.r - 0.5) * mix(0.7, 1.3, wear); // round while it is young
    float alpha = smoothstep(wear, wear + 0.30, body) * (1.0 - smoothstep(0.9, 1.0, distance2)) * color.a * smoothstep(0.0, 1.0, aboveGround);

    vec3 normal = normalize(vec3(spot.xy + (cloud.gb - 0.5) * 0.7, sqrt(max(0.0, 1.0 - distance2)) + 0.25));
    float sun = clamp(dot(normal, sunInView) * 0.5 + 0.5, 0.0, 1.0);
    float rim = smoothstep(0.15, 0.95, normal.z); // darker where balls meet, so that each stands out
    vec3 light = color.rgb * (skyLight * 0.55 + sunLight * sun * sun * 0.70 + lampGlow * 0.5) * mix(0.45, 1.08, rim);
    light = fire(light, heat * (0.55 + 0.75 * body) + (cloud.g - 0.5) * 0.5 * heat);
    return layer(mix(haze, tone(light), clearness), alpha, look.z);
}

vec4 softLight(float distance2) {
    return layer(color.rgb, exp(-distance2 * 4.5) * (1.0 - smoothstep(0.7, 1.0, distance2)) * color.a, 0.55);
}

/// A line of light or paint, which tapers towards -1; its middle may be white.
vec4 band() {
    float breadth = smoothstep(-1.2, 0.5, spot.x) * sqrt(1.0 - smoothstep(0.7, 1.0, spot.x));
    float across = max(0.0, 1.0 - abs(spot.y) / max(breadth, 0.01));
    float white = look.x;
    float alpha = smoothstep(0.0, mix(0.35, 1.0, white), across) * smoothstep(-1.0, 0.7, spot.x) * color.a;
    return layer(mix(color.rgb, vec3(1.0), across * across * white), alpha, look.z * 0.6);
}

vec4 ring(float radius) {
    return layer(color.rgb, smoothstep(look.x, 1.0, radius) * (1.0 - smoothstep(0.94, 1.0, radius)) * color.a, look.z);
}

/// A spot on the ground: round, square, or between, with an edge that may be torn.
vec4 stain(float radius, float cloud) {
    float square = max(abs(spot.x), abs(spot.y));
    float stray = (cloud - 0.5) * look.y * (1.0 - smoothstep(0.7, 1.0, square));
    return layer(color.rgb, (1.0 - smoothstep(look.x, 1.0, mix(radius, square, look.z) + stray)) * color.a, 0.0);
}

/// A line in the ground, fainter where it is hard: one with a torn edge, or the bars that the links of a track press into it.
vec4 print(float cloud) {
    float bar = smoothstep(0.15, 0.35, abs(fract(spot.x * 7.0) - 0.5));
    float edge = 1.0 - smoothstep(mix(0.1, 0.8, look.x), 1.0, abs(spot.y) + (1.0 - look.x) * (cloud - 0.5) * 0.9);
    return layer(color.rgb, edge * mix(1.0, 0.25 + 0.75 * bar, look.x) * mix(0.5, 1.0, smoothstep(0.2, 0.6, cloud)) * color.a, 0.0);
}

/// A teardrop with a ragged edge and a pale heart; its root is at -1.
vec4 flame(float cloud) {
    float along = clamp(spot.x * 0.5 + 0.5, 0.0, 1.0);
    float breadth = sqrt(along) * (1.0 - along * along) * 1.45;
    float body = 1.0 - abs(spot.y) / max(breadth, 0.01) + (cloud - 0.5) * 0.8;
    vec3 heart = mix(vec3(1.0, 0.80, 0.30), vec3(1.0, 0.97, 0.82), look.x);
    return layer(mix(color.rgb, heart, smoothstep(0.25, 0.70, body)), smoothstep(0.0, 0.35, body) * color.a, look.z);
}

/// A thin skin with a shine at the upper left.
vec4 bubble(float radius) {
    float skin = smoothstep(0.55, 0.92, radius) * (1.0 - smoothstep(0.92, 1.0, radius));
    float shine = 1.0 - smoothstep(0.10, 0.28, distance(spot.xy, vec2(-0.38, 0.42)));
    return layer(mix(color.rgb, vec3(1.0), shine), max(max(skin * 0.8, shine), 0.12 * step(radius, 0.95)) * color.a, look.z);
}

void main() {
    vec3 cloud = texture(noise, cloudPlace).rgb;
    float distance2 = dot(spot.xy, spot.xy);
#ifdef ON_GROUND
    if (shape == Ring)
        pixel = ring(sqrt(distance2));
    else if (shape == Stain)
        pixel = stain(sqrt(distance2), cloud.r);
    else
        pixel = print(cloud.r);
#else
    if (shape == Puff)
        pixel = puff(distance2, cloud);
    else if (shape == Light)
        pixel = softLight(distance2);
    else if (shape == Band)
        pixel = band();
    else if (shape == Flame)
        pixel = flame(cloud.r);
    else
        pixel = bubble(sqrt(distance2));
#endif

    float gap = gapBehind();
    pixel *= shape == Puff ? clamp(gap / 0.25, 0.0, 1.0) : step(0.0, gap);
}
