// One instance is one quad. Its corners are in clip space already, so that flat and standing canvases share a stream.
layout(location = 0) in vec4 cornerLeftBottom;
layout(location = 1) in vec4 cornerRightBottom;
layout(location = 2) in vec4 cornerRightTop;
layout(location = 3) in vec4 cornerLeftTop;
layout(location = 4) in vec4 pictureArea;   // left, bottom, right, top in the texture
layout(location = 5) in vec4 extent;        // left, bottom, right, top as seen from the middle of the shape
layout(location = 6) in vec4 shape;         // radius, border, kind and half the greyness, reach or part
layout(location = 7) in vec4 maskOrigin;    // place in the mask of the lower left corner, then the way to the right one
layout(location = 8) in vec4 maskUp;        // the way to the upper left corner, then half the size of the shape
layout(location = 9) in vec4 colorTop;
layout(location = 10) in vec4 colorBottom;
layout(location = 11) in vec4 edgeTop;
layout(location = 12) in vec4 edgeBottom;

out vec2 pictureAt;
out vec2 place;
out vec2 maskPlace;
out vec4 color;
out vec4 edgeColor;
flat out vec2 halfSize;
flat out vec4 form;

vec4 premultiplied(vec4 plain) { return vec4(plain.rgb * plain.a, plain.a); }

void main()
{
    bool isRight = gl_VertexID == 1 || gl_VertexID == 2, isUp = gl_VertexID >= 2;
    vec2 corner = vec2(isRight, isUp);
    gl_Position = isUp ? (isRight ? cornerRightTop : cornerLeftTop) : (isRight ? cornerRightBottom : cornerLeftBottom);
    pictureAt = mix(pictureArea.xy, pictureArea.zw, corner);
    place = mix(extent.xy, extent.zw, corner);
    maskPlace = maskOrigin.xy + maskOrigin.zw * corner.x + maskUp.xy * corner.y;
    color = premultiplied(isUp ? colorTop : colorBottom);
    edgeColor = premultiplied(isUp ? edgeTop : edgeBottom);
    halfSize = maskUp.zw;
    form = shape;
}
