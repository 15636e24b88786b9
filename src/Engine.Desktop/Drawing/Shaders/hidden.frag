// Hatched, so that one sees that it is not on the scenery but behind. The light edge of each line shows on scenery of the same colour, too.
in vec3 color;

out vec4 pixel;

void main() {
    float line = fract((gl_FragCoord.x + gl_FragCoord.y) / 8.0);
    if (line > 0.625)
        discard;
    pixel = vec4(line < 0.25 ? mix(color, vec3(1.0), 0.7) : color, 1.0);
}
