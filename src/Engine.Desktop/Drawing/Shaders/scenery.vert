// Scenery at low quality. It is lit at its corners, which are baked closely enough, and a pixel only adds grain. See solid.vert for the rest.
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 albedo;       // its alpha is how much of the sky is seen
layout(location = 3) in vec4 surface;      // baked sun, gloss, own light, and how far the wind moves it

uniform mat4 toClip;

#include light.glsl
#include wind.glsl

out vec2 grainPlace;                       // in pixels of the noise
out vec4 shown;                            // the colour on the screen, and the strength of the grain

void main() {
    vec3 paint = linear(albedo.rgb);
    vec3 point = position + wind(position, surface.w);
    vec3 side = abs(normal);
    vec2 place = side.y > 0.6 ? point.xz : side.x > side.z ? point.zy : point.xy;
    float flatness = smoothstep(0.75, 0.95, max(side.y, max(side.x, side.z))); // round things have no grain: it would be drawn out where they turn
    grainPlace = (place * 0.33 + paint.gr * 0.7) * 256.0; // the colours of a landscape shift the grain, or one would see it repeat

    float sun = max(0.0, dot(normal, toSun)) * surface.x;
    vec3 sky = mix(bounceLight, skyLight, normal.y * 0.5 + 0.5) * albedo.a;
    vec3 light = sky + sunLight * sun * mix(1.0, albedo.a, 0.35) + lampsAt(point, normal);
    shown.rgb = tone(paint * light);
    shown.a = flatness * (surface.y < 0.01 ? 0.30 : 0.10) * max(0.0, 1.0 - 0.95 * dot(shown.rgb, vec3(0.333))); // the curve leaves less of it where it is bright
    float clear = exp(-max(0.0, length(point - eye) - hazeStart) * hazeDensity);
    shown = surface.z > 0.5 ? vec4(tone(paint * 2.2), 0.0) // it shines by itself
        : vec4(mix(haze, shown.rgb, clear), shown.a * clear);
    gl_Position = toClip * vec4(point, 1.0);
}
