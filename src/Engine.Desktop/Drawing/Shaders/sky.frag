// What is behind everything: haze at the horizon, and clouds that are as soft as in a picture book.
#include light.glsl

in vec2 place;

out vec4 pixel;

uniform vec3 lowerLeft;        // directions from the eye
uniform vec3 across;
uniform vec3 upwards;
uniform vec3 zenith;
uniform vec3 clouds;

void main() {
    vec3 direction = normalize(lowerLeft + across * place.x + upwards * place.y);
    float height = max(0.0, direction.y);
    vec3 color = mix(haze, zenith, smoothstep(0.0, 0.45, height));
    vec2 above = direction.xz / (height + 0.25) * 0.35 + time * vec2(0.0012, 0.0005);
    float puff = texture(noise, above, 1.5).r + 0.35 * (texture(noise, above * 2.7, 1.0).g - 0.5);
    color = mix(color, clouds, smoothstep(0.52, 0.66, puff) * smoothstep(0.02, 0.20, height) * 0.9);
    pixel = vec4(color, 1.0);
}
