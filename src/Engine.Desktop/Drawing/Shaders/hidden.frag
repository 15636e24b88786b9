// Hatched, so that one sees that it is not on the scenery but behind.
in vec3 color;

out vec4 pixel;

void main() {
    if (fract((gl_FragCoord.x + gl_FragCoord.y) / 6.0) > 0.5)
        discard;
    pixel = vec4(color, 1.0);
}
