// What lies behind something that is seen through. Lighting.cs sets these values.

uniform sampler2D behind;      // how far away solid things are
uniform vec2 limits;           // of the view, in metres; 0 if the graphics card hides what is hidden

/// Metres from here to the next solid thing behind, along the view. Less than 0: it is hidden.
float gapBehind() {
#ifdef SIMPLE
    return 1000.0; // nobody has noted it, and some machines would look it up all the same
#else
    if (limits.y == 0.0)
        return 1000.0;
    vec2 ends = vec2(texelFetch(behind, ivec2(gl_FragCoord.xy), 0).r, gl_FragCoord.z);
    vec2 metres = limits.x * limits.y / (limits.y - ends * (limits.y - limits.x));
    return metres.x - metres.y;
#endif
}
