#include light.glsl
#include shapes.glsl

layout(location = 0) in vec3 cornerPosition;
layout(location = 1) in vec3 cornerSpot;
layout(location = 2) in vec4 cornerColor;
layout(location = 3) in vec4 cornerLook;

uniform mat4 toClip;

out vec3 spot;
out vec4 color;
out vec3 lampGlow;
out vec2 cloudPlace;           // where to look up the noise
out float aboveGround;
flat out int shape;
flat out vec3 look;            // two values of the shape's own, and how much it shines
flat out float clearness;      // what the haze leaves of it

void main() {
    int shapeAndSeed = int(cornerLook.x * 255.0 + 0.5);
    float seed = float(shapeAndSeed >> 3) / 32.0;
    shape = shapeAndSeed & 7;
    look = cornerLook.yzw;
    spot = cornerSpot;
    color = cornerColor;
    lampGlow = vec3(0.0);
    aboveGround = 1.0;
    clearness = exp(-max(0.0, length(cornerPosition - eye) - hazeStart) * hazeDensity);

    if (shape == Puff) {
        color.rgb = pow(cornerColor.rgb, vec3(2.2));
        lampGlow = lampsAt(cornerPosition, normalize(eye - cornerPosition));
        cloudPlace = spot.xy * 0.22 + seed * 7.3;
        aboveGround = (cornerPosition.y - spot.z) / 0.30;
    } else if (shape == Flame)
        cloudPlace = spot.xy * vec2(0.12, 0.20) + seed * 7.3;
    else
        cloudPlace = cornerPosition.xz * 0.33;
    gl_Position = toClip * vec4(cornerPosition, 1.0);
}
