// The way of solid things into the shadow map.
layout(location = 0) in vec3 position;
#ifndef SCENERY
layout(location = 4) in vec4 toWorldX;
layout(location = 5) in vec4 toWorldY;
layout(location = 6) in vec4 toWorldZ;
#endif

uniform mat4 toClip;

void main() {
    vec4 place = vec4(position, 1.0);
#ifndef SCENERY
    place.xyz = vec3(dot(toWorldX, place), dot(toWorldY, place), dot(toWorldZ, place));
#endif
    gl_Position = toClip * place;
}
