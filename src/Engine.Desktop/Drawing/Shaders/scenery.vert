// Scenery at low quality, and THINGS that are as far away as in a battle. It is lit at its corners, which lie closely enough, and a pixel only adds grain.
// See solid.vert for the rest.
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 albedo;       // its alpha is how much of the sky is seen
layout(location = 3) in vec4 surface;      // baked sun, gloss, own light, and how far the wind moves it
#ifdef THINGS
layout(location = 4) in vec4 toWorldX;
layout(location = 5) in vec4 toWorldY;
layout(location = 6) in vec4 toWorldZ;
layout(location = 7) in vec4 tint;
layout(location = 8) in vec4 team;
#endif

uniform mat4 toClip;

#include light.glsl
#include turn.glsl
#include wind.glsl

out vec2 grainPlace;                       // in pixels of the noise
out vec4 shown;                            // the colour on the screen, and the strength of the grain

void main() {
    vec3 paint = linear(albedo.rgb);
#ifdef THINGS
    vec4 inShape = vec4(position, 1.0);
    vec3 point = vec3(dot(toWorldX, inShape), dot(toWorldY, inShape), dot(toWorldZ, inShape));
    point += wind(point, surface.w * clamp(position.y, 0.0, 1.0));
    vec3 facing = turn(normal, toWorldX.xyz, toWorldY.xyz, toWorldZ.xyz);
    vec3 grainPoint = position;
    paint *= tint.rgb * mix(vec3(1.0), team.rgb, surface.x * (1.0 - team.a));
    float bakedSun = mix(1.0, surface.x, team.a);
#else
    vec3 point = position + wind(position, surface.w);
    vec3 facing = normal, grainPoint = point;
    float bakedSun = surface.x;
#endif
    vec3 side = abs(normal);
    vec2 place = side.y > 0.6 ? grainPoint.xz : side.x > side.z ? grainPoint.zy : grainPoint.xy;
    float flatness = smoothstep(0.75, 0.95, max(side.y, max(side.x, side.z))); // round things have no grain: it would be drawn out where they turn
    grainPlace = (place * 0.33 + paint.gr * 0.7) * 256.0; // the colours of a landscape shift the grain, or one would see it repeat

    float sun = max(0.0, dot(facing, toSun)) * bakedSun;
    vec3 sky = mix(bounceLight, skyLight, facing.y * 0.5 + 0.5) * albedo.a;
    vec3 light = sky + sunLight * sun * mix(1.0, albedo.a, 0.35) + lampsAt(point, facing);
    shown.rgb = tone(paint * light);
    shown.a = flatness * (surface.y < 0.01 ? 0.15 : 0.08) * max(0.0, 1.0 - 0.95 * dot(shown.rgb, vec3(0.333))); // the curve leaves less of it where it is bright
    float clear = exp(-max(0.0, length(point - eye) - hazeStart) * hazeDensity);
    shown = surface.z > 0.5 ? vec4(tone(paint * 2.2), 0.0) // it shines by itself
        : vec4(mix(haze, shown.rgb, clear), shown.a * clear);
    gl_Position = toClip * vec4(point, 1.0);
}
