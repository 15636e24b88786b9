// See scenery.vert.
#include light.glsl

in vec3 point;
in vec3 facing;
in vec4 lit;
in vec3 veil;
#ifndef NO_LAMPS
in vec3 color;
#endif

out vec4 pixel;

void main() {
    vec3 side = abs(facing);
    vec2 place = side.y > 0.6 ? point.xz : side.x > side.z ? point.zy : point.xy;
    vec3 shown = lit.rgb * (1.0 + (texture(noise, place * 0.33 + veil.yz).r - 0.5) * lit.a);
#ifndef NO_LAMPS
    shown = tone(shown + color * lampsAt(point, facing));
#endif
    pixel = vec4(mix(haze, shown, veil.x), 1.0);
}
