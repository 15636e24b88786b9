/// Turns a normal of a shape as the shape is turned. The rows bring its points into the world; by how much they stretch each of its sides does not matter.
vec3 turn(vec3 normal, vec3 x, vec3 y, vec3 z) {
    vec3 even = normal * inversesqrt(max(vec3(1e-8), x * x + y * y + z * z));
    return vec3(dot(x, even), dot(y, even), dot(z, even));
}
