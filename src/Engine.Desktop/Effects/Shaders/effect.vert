#include light.glsl
#include shapes.glsl

layout(location = 0) in vec3 cornerPosition;
layout(location = 1) in vec3 cornerSpot;
layout(location = 2) in vec4 cornerColor;
layout(location = 3) in vec4 cornerLook;

uniform mat4 toClip;

out vec3 point;
out vec3 spot;
out vec4 color;
flat out vec4 look;            // seed, two values of the shape's own, and how much it shines
flat out int shape;
out vec3 lampGlow;

void main() {
    int shapeAndSeed = int(cornerLook.x * 255.0 + 0.5);
    shape = shapeAndSeed & 7;
    look = vec4(float(shapeAndSeed >> 3) / 32.0, cornerLook.yzw);
    point = cornerPosition;
    spot = cornerSpot;
    color = cornerColor;
    lampGlow = vec3(0.0);
    if (shape == Puff) {
        color.rgb = pow(cornerColor.rgb, vec3(2.2));
        lampGlow = lampsAt(cornerPosition, normalize(eye - cornerPosition));
    }
    gl_Position = toClip * vec4(cornerPosition, 1.0);
}
