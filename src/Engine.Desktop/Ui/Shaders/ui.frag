// Draws boxes, shadows, pictures and letters. Distances to an edge make every shape sharp at any size.
const int Box = 0, Shadow = 1, Picture = 2, Glow = 3, DistanceGlyph = 4;
const float GlyphReach = 16.;               // texels over which a distance glyph goes from 0 to 1

uniform sampler2D picture;

in vec2 pictureAt;
in vec2 place;
in vec2 maskPlace;
in vec4 color;
in vec4 edgeColor;
flat in vec2 halfSize;
flat in vec4 form;
flat in vec2 cakeEnd;                       // where a cake ends, as a direction

out vec4 result;

// Negative inside.
float distanceToBox(float radius)
{
    vec2 beyond = abs(place) - halfSize + radius;
    return min(max(beyond.x, beyond.y), 0.) + length(max(beyond, 0.)) - radius;
}

vec4 glyph(float outline, float distance)
{
    float texelsPerPixel = max(length(dFdx(pictureAt) * vec2(textureSize(picture, 0))), 1e-4);
    float inside = (distance - .5) * GlyphReach + .2 * texelsPerPixel;     // a little stronger, as small letters need it
    outline = min(outline, GlyphReach / 2. - .7 * texelsPerPixel);                               // beyond, nobody knows the distance
    return color * clamp((inside + outline) / texelsPerPixel + .5, 0., 1.);
}

// Cuts a shape like a cake, clockwise from the top: what lies behind the first cut, before the second, or both.
float cake(float part, float unitsPerPixel)
{
    float first = place.x, second = cakeEnd.x * place.y - cakeEnd.y * place.x;
    return clamp((part > .5 ? max(first, second) : min(first, second)) / unitsPerPixel + .5, 0., 1.);
}

void main()
{
    int kind = int(form.z);
    float radius = form.x, border = form.y, greyness = fract(form.z) * 2., reach = form.w;
    float unitsPerPixel = max(length(vec2(dFdx(place.x), dFdy(place.x))), 1e-4);
    vec4 shade, texel = texture(picture, pictureAt);   // once: some machines run all branches for each pixel
    if (kind == Picture)
        shade = texel * color;
    else if (kind == DistanceGlyph)
        shade = glyph(radius, texel.a);
    else
    {
        float away = distanceToBox(radius), cover = clamp(.5 - away / unitsPerPixel, 0., 1.);
        if (kind == Box)
        {
            vec4 edge = edgeColor * clamp(.5 + (away + border) / unitsPerPixel, 0., 1.);
            shade = (edge + color * (1. - edge.a)) * cover;
        }
        else if (kind == Shadow)
        {
            float depth = 1. - smoothstep(-reach, reach, away);
            shade = color * depth * depth;
        }
        else
        {
            float depth = smoothstep(-reach, 0., away);
            shade = color * depth * depth * cover;
        }
    }
    if (reach < 1. && (kind == Box || kind == Picture))
        shade *= cake(reach, unitsPerPixel);
    if (greyness > 0.)
        shade.rgb = mix(shade.rgb, vec3(dot(shade.rgb, vec3(.3, .59, .11))), greyness);
    vec2 maskPerPixel = max(fwidth(maskPlace), vec2(1e-5)), inMask = (1. - abs(maskPlace)) / maskPerPixel + .5;
    result = shade * clamp(min(inMask.x, inMask.y), 0., 1.);
}
