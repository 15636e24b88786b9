// One triangle that covers the whole picture; it needs no corners.
out vec2 place;                // 0, 0 is the lower left, 1, 1 the upper right

void main() {
    place = vec2((gl_VertexID << 1) & 2, gl_VertexID & 2);
    gl_Position = vec4(place * 2.0 - 1.0, 1.0, 1.0); // as far away as can be
}
