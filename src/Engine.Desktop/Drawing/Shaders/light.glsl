// The light of the scene, for everything that is drawn in it, in vertex and fragment code.
// Lighting.cs sets all these values. Colours are linear until toScreen has seen them.

uniform vec3 eye;
uniform float time;

uniform vec3 toSun;
uniform vec3 sunLight;
uniform float cloudShade;      // the share of sunlight that a cloud takes
uniform vec3 skyLight;
uniform vec3 bounceLight;

uniform vec3 haze;             // as the screen shows it
uniform float hazeStart;       // metres from the eye
uniform float hazeDensity;     // per metre

uniform sampler2D noise;       // tiles; r is cloudy, g and b are independent of it; with a bias of 2.5 it is smooth

uniform int lampCount;
uniform vec4 lamps[4];         // place and radius
uniform vec3 lampLight[4];

uniform sampler2D stillShadows;    // of scenery
uniform sampler2D movingShadows;   // of all else
uniform float shadowMapSize;
uniform mat4 toShadowMap;

/// A colour as a screen shows it, as an amount of light.
vec3 linear(vec3 color) {
    return color * (color * (color * 0.305306 + 0.682171) + 0.012523);
}

/// Where a point of a surface lies on the shadow map. Being pushed out a little, it does not shade itself.
vec3 shadowPlace(vec3 point, vec3 normal) {
    return (toShadowMap * vec4(point + normal * 0.06, 1.0)).xyz * 0.5 + 0.5;
}

#ifdef SHADOWS
/// The share of the sun that passes the scenery: 3 x 3 smooth samples.
float sunPastScenery(vec2 texel, float depth) {
    vec2 corner = floor(texel);
    vec2 part = texel - corner;
#ifdef GL_ARB_texture_gather
    vec4 lowLeft = step(depth, textureGather(stillShadows, corner / shadowMapSize));
    vec4 lowRight = step(depth, textureGather(stillShadows, (corner + vec2(2.0, 0.0)) / shadowMapSize));
    vec4 highLeft = step(depth, textureGather(stillShadows, (corner + vec2(0.0, 2.0)) / shadowMapSize));
    vec4 highRight = step(depth, textureGather(stillShadows, (corner + 2.0) / shadowMapSize));
    vec4 across = vec4(1.0 - part.x, 1.0, 1.0, part.x);
    float row0 = dot(vec4(lowLeft.wz, lowRight.wz), across);
    float row1 = dot(vec4(lowLeft.xy, lowRight.xy), across);
    float row2 = dot(vec4(highLeft.wz, highRight.wz), across);
    float row3 = dot(vec4(highLeft.xy, highRight.xy), across);
    return (row0 * (1.0 - part.y) + row1 + row2 + row3 * part.y) / 9.0;
#else
    float share = 0.0;
    for (int i = 0; i < 4; i++)
        share += step(depth, texture(stillShadows, (texel + vec2(i & 1, i >> 1) + 0.5) / shadowMapSize).r);
    return share / 4.0;
#endif
}

/// The share that passes all else. That map is half as fine: two by two samples are as soft there.
float sunPastMovers(vec2 place, float depth) {
    vec2 texel = place * shadowMapSize * 0.5 - 0.5;
    vec2 corner = floor(texel);
    vec2 part = texel - corner;
#ifdef GL_ARB_texture_gather
    vec4 lit = step(depth, textureGather(movingShadows, (corner + 1.0) / (shadowMapSize * 0.5)));
    return mix(mix(lit.w, lit.z, part.x), mix(lit.x, lit.y, part.x), part.y);
#else
    return step(depth, texture(movingShadows, place).r);
#endif
}

/// The share of the sun that arrives at a place on the maps.
float sunShare(vec3 place) {
    if (any(lessThan(place, vec3(0.0))) || any(greaterThan(place, vec3(1.0))))
        return 1.0;
    float depth = place.z - 0.0006;
    return min(sunPastScenery(place.xy * shadowMapSize - 0.5, depth), sunPastMovers(place.xy, depth));
}
#else
float sunShare(vec3 place) {
    return 1.0;
}
#endif

/// The share of the sun that passes the clouds. They drift slowly, and are as large as a battlefield.
float sunPastClouds(vec3 point) {
    float cloud = textureLod(noise, (point.xz + time * vec2(0.9, 0.4)) * 0.011, 4.0).r;
    return 1.0 - cloudShade * smoothstep(0.50, 0.68, cloud);
}

/// What the lamps and flashes nearby add.
vec3 lampsAt(vec3 point, vec3 normal) {
    vec3 light = vec3(0.0);
#ifndef NO_LAMPS
    for (int i = 0; i < lampCount; i++) {
        vec3 toLamp = lamps[i].xyz - point;
        float near = max(0.0, 1.0 - dot(toLamp, toLamp) / (lamps[i].w * lamps[i].w));
        light += lampLight[i] * near * near * (0.25 + 0.75 * max(0.0, dot(normal, normalize(toLamp))));
    }
#endif
    return light;
}

/// Light to the colour that a screen shows: a curve as of film with gamma in it, and a light grade.
vec3 tone(vec3 light) {
    vec3 x = sqrt(clamp(light, 0.0, 11.0));
    x = x * (0.25502 + x * 1.46288) / (1.0 + x * (x * 1.55388 - 0.26755));
    float brightness = dot(x, vec3(0.30, 0.59, 0.11));
    x = mix(vec3(brightness), x, 1.05);
    return x + (1.0 - brightness) * (1.0 - brightness) * vec3(0.012, 0.004, 0.030); // shadows lean to violet
}

/// The colour that the screen shows for light from a point of the scene, dimmed by the haze before it.
vec3 toScreen(vec3 light, vec3 point) {
    float depth = max(0.0, length(point - eye) - hazeStart);
    return mix(haze, tone(light), exp(-depth * hazeDensity));
}
