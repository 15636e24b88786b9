// Hatched, so that one sees that it is not on the scenery but behind. The light and the dark edge of each line show on scenery of the same colour, too.
in vec3 color;

out vec4 pixel;

void main() {
    float line = fract((gl_FragCoord.x + gl_FragCoord.y) / 10.0);
    if (line > 0.7)
        discard;
    pixel = vec4(line < 0.2 ? mix(color, vec3(1.0), 0.7) : line < 0.5 ? color : color * 0.3, 1.0);
}
