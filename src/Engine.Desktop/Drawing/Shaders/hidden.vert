// What lies behind scenery. Only its depth is drawn nearer, by so much that ground into which it sinks a little does not count.
layout(location = 0) in vec3 position;
layout(location = 4) in vec4 toWorldX;
layout(location = 5) in vec4 toWorldY;
layout(location = 6) in vec4 toWorldZ;
layout(location = 7) in vec4 tint;

uniform mat4 toClip;
uniform vec3 eye;

out vec3 color;

void main() {
    vec4 place = vec4(position, 1.0);
    vec3 point = vec3(dot(toWorldX, place), dot(toWorldY, place), dot(toWorldZ, place));
    vec4 nearer = toClip * vec4(point + normalize(eye - point) * 0.5, 1.0);
    gl_Position = toClip * vec4(point, 1.0);
    gl_Position.z = nearer.z / nearer.w * gl_Position.w;
    color = tint.rgb;
}
