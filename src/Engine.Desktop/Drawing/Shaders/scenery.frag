// See scenery.vert.
#include light.glsl

in vec3 point;
in vec3 facing;
in vec4 shown;
in vec3 veil;

out vec4 pixel;

void main() {
    vec3 side = abs(facing);
    vec2 place = side.y > 0.6 ? point.xz : side.x > side.z ? point.zy : point.xy;
    float grain = texture(noise, place * 0.33 + veil.yz).r - 0.5;
    pixel = vec4(mix(haze, shown.rgb * (1.0 + grain * shown.a), veil.x), 1.0);
}
