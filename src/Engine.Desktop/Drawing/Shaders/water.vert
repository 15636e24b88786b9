// A sheet of water. The red of its corners tells how deep it is there.
layout(location = 0) in vec3 position;
layout(location = 2) in vec4 albedo;
layout(location = 4) in vec4 toWorldX;
layout(location = 5) in vec4 toWorldY;
layout(location = 6) in vec4 toWorldZ;
layout(location = 7) in vec4 tint;         // its red is how much higher the water is than the corners say

uniform mat4 toClip;

#include light.glsl

out vec3 point;
out vec3 shadow;
out float depth;

void main() {
    vec4 place = vec4(position, 1.0);
    point = vec3(dot(toWorldX, place), dot(toWorldY, place), dot(toWorldZ, place));
    shadow = shadowPlace(point, vec3(0.0, 1.0, 0.0));
    depth = albedo.r + tint.r;
    gl_Position = toClip * vec4(point, 1.0);
}
