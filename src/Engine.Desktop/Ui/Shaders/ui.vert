layout(location = 0) in vec4 corner;
layout(location = 1) in vec4 pictureAndPlace;
layout(location = 2) in vec4 maskAndHalf;
layout(location = 3) in vec4 shape;
layout(location = 4) in vec4 plainColor;
layout(location = 5) in vec4 plainEdgeColor;

out vec2 pictureAt;
out vec2 place;
out vec2 maskPlace;
out vec4 color;
out vec4 edgeColor;
flat out vec2 halfSize;
flat out vec4 form;
flat out vec2 cakeEnd;

vec4 premultiplied(vec4 plain) { return vec4(plain.rgb * plain.a, plain.a); }

void main()
{
    gl_Position = corner;
    pictureAt = pictureAndPlace.xy;
    place = pictureAndPlace.zw;
    maskPlace = maskAndHalf.xy;
    halfSize = maskAndHalf.zw;
    form = shape;
    cakeEnd = vec2(sin(shape.w * 6.2831853), cos(shape.w * 6.2831853));
    color = premultiplied(plainColor);
    edgeColor = premultiplied(plainEdgeColor);
}
