// Everything solid. See Vertex.cs for what a corner carries.
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 albedo;
layout(location = 3) in vec4 surface;

uniform mat4 toWorld;
uniform mat4 toClip;
uniform vec3 teamLight;
uniform vec4 tint;             // linear; its alpha makes things see-through
uniform float isScenery;       // 1: the first part of surface is baked sun, not team colour

#include light.glsl

out vec3 point;
out vec3 pointInShape;
out vec3 bentNormal;           // shorter than 1 where a chamfer rolls over an edge
out vec3 shadow;
out vec3 color;
out vec4 traits;               // sky share, gloss, own light, baked sun

void main() {
    vec4 place = toWorld * vec4(position, 1.0);
    vec2 wind = vec2(sin(time * 1.6 + place.x * 0.7 + place.z * 0.4), cos(time * 1.3 + place.z * 0.8));
    place.xz += surface.w * 0.12 * wind * clamp(position.y * 0.5, 0.0, 1.0);

    point = place.xyz;
    pointInShape = position;
    bentNormal = mat3(toWorld) * normal;
    shadow = shadowPlace(point, bentNormal);
    vec3 team = mix(vec3(1.0), teamLight, surface.x * (1.0 - isScenery));
    color = pow(albedo.rgb, vec3(2.2)) * team * tint.rgb;
    traits = vec4(albedo.a, surface.yz, mix(1.0, surface.x, isScenery));
    gl_Position = toClip * place;
}
