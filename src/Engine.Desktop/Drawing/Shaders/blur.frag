// Blurs along one direction. Two of these, one across the other, blur softly.
in vec2 place;

out vec4 pixel;

uniform sampler2D picture;
uniform vec2 reach;            // in parts of the picture

void main() {
    vec4 color = texture(picture, place) * 0.227;
    color += (texture(picture, place + reach * 1.385) + texture(picture, place - reach * 1.385)) * 0.316;
    color += (texture(picture, place + reach * 3.230) + texture(picture, place - reach * 3.230)) * 0.0703;
    pixel = color;
}
