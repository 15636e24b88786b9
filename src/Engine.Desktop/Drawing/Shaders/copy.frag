in vec2 place;

out vec4 pixel;

uniform sampler2D picture;

void main() {
    pixel = texture(picture, place);
}
