#include light.glsl

in vec3 point;
in vec3 pointInShape;
in vec3 bentNormal;
in vec3 shadow;
in vec3 color;
in vec4 traits;

out vec4 pixel;

void main() {
    vec3 direction = normalize(bentNormal);
    float sky = traits.x;
    pixel = vec4(toScreen(color * (mix(bounceLight, skyLight, direction.y * 0.5 + 0.5) * sky + sunLight * sunShare(shadow) + lampsAt(point, direction)), point), 1.0);
}
