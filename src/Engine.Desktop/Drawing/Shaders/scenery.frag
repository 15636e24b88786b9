// See scenery.vert.
in vec2 grainPlace;
in vec4 shown;

out vec4 pixel;

uniform sampler2D noise;

void main() {
    float grain = texelFetch(noise, ivec2(floor(grainPlace)) & 255, 0).r - 0.5;
    pixel = vec4(shown.rgb * (1.0 + grain * shown.a), 1.0);
}
