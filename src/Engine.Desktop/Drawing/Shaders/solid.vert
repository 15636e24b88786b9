// Everything solid. See Vertex.cs for what a corner carries, and Instance.cs for what an object does.
// SCENERY has been merged: it stands in the world as it is. SPECIAL things glow, burn, dissolve, have ribs or a coat.
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 albedo;
layout(location = 3) in vec4 surface;
#ifndef SCENERY
layout(location = 4) in vec4 toWorldX;
layout(location = 5) in vec4 toWorldY;
layout(location = 6) in vec4 toWorldZ;
layout(location = 7) in vec4 tint;         // its alpha makes things see-through
layout(location = 8) in vec4 team;         // and 1 for scenery, whose corners hold baked sun in the place of the team's share
#endif
#ifdef SPECIAL
layout(location = 9) in vec4 glow;         // and how much is dissolved
layout(location = 10) in vec4 ribs;        // the space from one to the next, how far they have moved, and the coat's pattern with its size
layout(location = 11) in vec4 coat;        // a second paint, and its gloss
layout(location = 12) in vec3 burns;       // soot, embers, and whether the coat covers all
#endif

uniform mat4 toClip;

#include light.glsl
#include turn.glsl
#include wind.glsl

out vec3 point;
out vec3 bentNormal;                       // shorter than 1 where a chamfer rolls over an edge
out vec3 shadow;
out vec4 paint;                            // colour, and how much of the sky is seen
out vec3 traits;                           // gloss, own light, and baked sun (scenery) or the team's share (others)
#ifndef SCENERY
out vec3 pointInShape;
out vec3 normalInShape;
out vec2 kind;                             // alpha, and 1 for scenery
#endif
#ifdef SPECIAL
flat out vec4 ownGlow;
flat out vec4 ownRibs;
flat out float coatGloss;
flat out vec3 ownBurns;
out vec3 coatColor;
#endif

void main() {
    vec3 light = linear(albedo.rgb);
#ifdef SCENERY
    point = position + wind(position, surface.w);
    bentNormal = normal;
#else
    vec4 place = vec4(position, 1.0);
    point = vec3(dot(toWorldX, place), dot(toWorldY, place), dot(toWorldZ, place));
    point += wind(point, surface.w * clamp(position.y, 0.0, 1.0));
    bentNormal = turn(normal, toWorldX.xyz, toWorldY.xyz, toWorldZ.xyz);
    pointInShape = position;
    normalInShape = normal;
    kind = vec2(tint.a, team.a);
#ifdef SPECIAL
    coatColor = mix(light, vec3(1.0), burns.z) * tint.rgb * coat.rgb;
    coatGloss = coat.a;
#endif
    light *= tint.rgb * mix(vec3(1.0), team.rgb, surface.x * (1.0 - team.a));
#endif
#ifdef SPECIAL
    ownGlow = glow;
    ownRibs = ribs;
    ownBurns = burns;
#endif
    shadow = shadowPlace(point, bentNormal);
    paint = vec4(light, albedo.a);
    traits = surface.yzx;
    gl_Position = toClip * vec4(point, 1.0);
}
