#include light.glsl

in vec3 point;
in vec3 bentNormal;
in vec3 shadow;
in vec4 paint;
in vec3 traits;
#ifndef SCENERY
in vec3 pointInShape;
in vec3 normalInShape;
in vec2 kind;
#endif
#ifdef SPECIAL
flat in vec4 ownGlow;
flat in vec4 ownRibs;
flat in float coatGloss;
flat in vec3 ownBurns;
in vec3 coatColor;

/// How much of a place the coat covers. The edges of its pattern are as sharp as the screen allows.
float coatAt(vec2 place) {
    if (ownRibs.z > 4.5)
        return smoothstep(-0.5, 0.5, (point.y - ownRibs.w + 0.7 * texture(noise, point.xz * 0.6).r) / (fwidth(point.y) + 0.02));
    vec2 edge = fwidth(place) + 0.01;
    if (ownRibs.z < 1.5)
        return 1.0;
    if (ownRibs.z < 2.5) {
        float along = place.x + place.y;
        return smoothstep(-0.5, 0.5, (abs(fract(along) - 0.5) - 0.25) / (edge.x + edge.y));
    }
    if (ownRibs.z < 3.5) {
        vec2 side = clamp((abs(fract(place) - 0.5) - 0.25) / edge, -0.5, 0.5);
        return 0.5 - 2.0 * side.x * side.y;
    }
    place *= 3.0;
    float height = sin(place.x + 1.7 * sin(place.y * 0.7)) + sin(place.y * 1.2 + 1.5 * sin(place.x * 0.6 + 1.0));
    return smoothstep(-0.5, 0.5, (height - 0.1) / (fwidth(height) + 0.02));
}
#endif

out vec4 pixel;

void main() {
#ifdef SCENERY
    vec3 grainPoint = point, facing = abs(bentNormal);
    float alpha = 1.0, isScenery = 1.0;
#else
    vec3 grainPoint = pointInShape, facing = abs(normalInShape);
    float alpha = kind.x, isScenery = kind.y;
#endif
    float gloss = traits.x, ownLight = traits.y, skyShare = paint.a;
    vec3 color = paint.rgb, shine = vec3(1.0);
    vec3 normal = normalize(bentNormal);

    // Grain, so that no surface is quite even. It lies on the side that the surface faces. The colours of a landscape shift it, or one would see it repeat.
    vec2 grainPlace = facing.y > 0.6 ? grainPoint.xz : facing.x > facing.z ? grainPoint.zy : grainPoint.xy;
    float grain = texture(noise, grainPlace * 0.33 + color.gr * (0.7 * isScenery)).r - 0.5;
    float isPainted = traits.z * (1.0 - isScenery);

#ifdef SPECIAL
    float eaten = texture(noise, grainPlace * 0.9).g * 0.8 + 0.1 - ownGlow.a; // below 0 it is gone
    if (eaten < 0.0)
        discard;
    if (ownRibs.x > 0.0) {
        float rib = abs(fract((grainPoint.z - ownRibs.y) / ownRibs.x) - 0.5);
        color *= 0.62 + 0.38 * smoothstep(0.14, 0.24, rib);
    }
#endif

#ifdef SPECIAL
    if (ownRibs.z > 0.0) {
        float coated = max(isPainted, ownBurns.z) * coatAt(grainPlace / ownRibs.w);
        color = mix(color, coatColor, coated);
        gloss = mix(gloss, coatGloss, coated);
        shine = mix(shine, min(vec3(1.0), coatColor * 2.0), coated * smoothstep(0.3, 0.5, coatGloss)); // as metal does
    }
    float scorch = smoothstep(0.2, 0.8, texture(noise, grainPlace * 0.45).b);
    float smudge = smoothstep(0.25, 0.75, 0.6 * texture(noise, grainPlace * 0.5 + 0.3).g + 0.4 * texture(noise, grainPlace * 1.7).r) - 0.5;
    float sooty = clamp(ownBurns.x + smudge * 4.0 * ownBurns.x * (1.0 - ownBurns.x), 0.0, 1.0);
    color = color * pow(1.0 - 0.9 * sooty, 2.2) + vec3(0.016, 0.013, 0.012) * sooty * sooty;
    gloss *= 1.0 - 0.7 * sooty;
    ownLight *= 1.0 - sooty;
#endif

    if (ownLight > 0.5) {
        pixel = vec4(tone(color * 2.2) * alpha, alpha);
        return;
    }

    bool isSoft = gloss < 0.01; // grass, leaves and earth look like felt
    color *= 1.0 + grain * (isSoft ? 0.22 : 0.26) * (1.0 - isPainted * 0.8);
#ifndef SIMPLE
    if (isSoft) {
        vec4 nap = texture(noise, vec2(grainPlace.x + 0.7 * grainPlace.y, grainPlace.y - 0.7 * grainPlace.x) * 0.57 + grain * 0.3);
        normal = normalize(normal + (nap.gbr - 0.5) * vec3(0.5, 0.1, 0.5));
        color *= 0.95 + 0.10 * nap.r;
    } else
#endif
        color *= 1.0 + 0.55 * smoothstep(0.06, 0.40, 1.0 - dot(bentNormal, bentNormal)); // worn edges are lighter

#ifdef SHADOWS
    float sunlit = sunShare(shadow) * sunPastClouds(point);
#else
    float sunlit = mix(1.0, traits.z, isScenery);
#endif
    float sun = max(0.0, dot(normal, toSun)) * sunlit;
    vec3 sky = mix(bounceLight, skyLight, normal.y * 0.5 + 0.5) * skyShare;
    vec3 light = color * (sky + sunLight * sun * mix(1.0, skyShare, 0.35) + lampsAt(point, normal));

#ifndef SIMPLE
    vec3 toEye = normalize(eye - point);
    float facingEye = dot(normal, toEye);
    float rim = pow(1.0 - max(0.0, facingEye), 3.0) * smoothstep(0.0, 0.3, facingEye); // chamfers that turn away must not sparkle
    float glint = pow(max(0.0, dot(normal, normalize(toSun + toEye))), 48.0);
    light += gloss * shine * (sunLight * glint * sun * 0.9 + skyLight * rim * skyShare * 1.2);
#endif
#ifdef SPECIAL
    light += ownGlow.rgb;
    float crack = smoothstep(0.07, 0.0, abs(scorch - 0.5 + 0.03 * sin(time * 3.0 + grainPlace.x * 9.0)));
    light += vec3(3.2, 0.55, 0.05) * (crack * ownBurns.y);
    if (ownGlow.a > 0.0)
        light = mix(light, vec3(3.2, 0.55, 0.05), smoothstep(0.05, 0.02, eaten)); // embers at the edge of the hole
#endif
    pixel = vec4(toScreen(light, point) * alpha, alpha);
}
