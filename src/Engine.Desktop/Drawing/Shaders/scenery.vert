// Scenery at low quality. It is lit at its corners, which are baked closely enough, and a pixel only adds grain. See solid.vert for the rest.
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 albedo;       // its alpha is how much of the sky is seen
layout(location = 3) in vec4 surface;      // baked sun, gloss, own light, and how far the wind moves it

uniform mat4 toClip;

#include light.glsl
#include wind.glsl

out vec3 point;
out vec3 facing;
out vec4 shown;                            // the colour on the screen, and the strength of the grain
out vec3 veil;                             // what the haze leaves, and where the grain begins

void main() {
    vec3 paint = linear(albedo.rgb);
    point = position + wind(position, surface.w);
    facing = normal;
    float clear = exp(-max(0.0, length(point - eye) - hazeStart) * hazeDensity);
    veil = vec3(clear, paint.gr * 0.7); // the colours of a landscape shift the grain, or one would see it repeat

    float sun = max(0.0, dot(normal, toSun)) * surface.x;
    vec3 sky = mix(bounceLight, skyLight, normal.y * 0.5 + 0.5) * albedo.a;
    vec3 light = sky + sunLight * sun * mix(1.0, albedo.a, 0.35) + lampsAt(point, normal);
    shown.rgb = tone(paint * light);
    shown.a = (surface.y < 0.01 ? 0.30 : 0.10) * max(0.0, 1.0 - 0.95 * dot(shown.rgb, vec3(0.333))); // the curve leaves less of it where it is bright
    if (surface.z > 0.5) { // it shines by itself
        shown = vec4(tone(paint * 2.2), 0.0);
        veil.x = 1.0;
    }
    gl_Position = toClip * vec4(point, 1.0);
}
