#include light.glsl
#include behind.glsl

in vec3 point;
in vec3 shadow;
in float depth;

out vec4 pixel;

uniform vec3 shallowColor;
uniform vec3 deepColor;
uniform float clearness;

#ifdef CALM
const float unrest = 0.0;       // one clean colour: whatever it is multiplied with costs nothing
#else
const float unrest = 1.0;
#endif

void main() {
    vec2 place = point.xz;
    float wide = 1.0 - 0.65 * clearness; // on a ground that one sees, the net would be a tangle
    float soft = 3.0 + clearness;
    vec4 ripples = textureLod(noise, place * 0.20 * wide + time * vec2(0.012, 0.008), soft);
    vec4 counter = textureLod(noise, place * 0.27 * wide - time * vec2(0.009, 0.013), soft);
    vec3 normal = normalize(vec3((ripples.g + counter.g - 1.0) * 0.35 * unrest, 1.0, (ripples.b + counter.b - 1.0) * 0.35 * unrest));
    vec3 toEye = normalize(eye - point);
    float sunlit = sunShare(shadow);
    float gap = gapBehind();
    float murk = min(depth, 0.1 + gap * toEye.y * 1.6); // what stands in the water is nearer than the ground

    vec3 color = mix(shallowColor, deepColor, smoothstep(0.2, 0.9, murk));
    float mirror = 0.04 + 0.96 * pow(1.0 - max(0.0, dot(normal, toEye)), 5.0);
    float glint = pow(max(0.0, dot(normal, normalize(toSun + toEye))), 120.0);
    glint *= unrest * smoothstep(0.45, 0.95, textureLod(noise, place * 0.8 + time * vec2(0.03, -0.02), 4.0).g); // it sparkles, or there would be white blots
    vec3 light = color * (skyLight + sunLight * 0.45 * sunlit) * 0.62 + skyLight * mirror * 1.1 + sunLight * sunlit * glint * 0.35;

    // The bright net that the sun draws on the ground: where two drifting clouds of noise meet.
    float net = unrest * smoothstep(0.80 - 0.3 * clearness, 1.0, 1.0 - abs(ripples.r - counter.g) * 2.2) * smoothstep(0.42, 0.62, counter.r);
    light += (skyLight + sunLight) * vec3(0.020, 0.042, 0.043) * net * (0.4 + 0.6 * sunlit);
    light += (skyLight + sunLight * sunlit) * (0.24 * clearness * net); // on a ground that one sees, it is white

    // Foam along the shore, and a wave that comes and goes before it.
    float shore = depth + (ripples.r - 0.5) * 0.10 * unrest;
    float wave = smoothstep(0.035, 0.0, abs(shore - 0.27 - 0.025 * sin(time * 1.2)));
    float foam = unrest * clamp(smoothstep(0.17, 0.10, shore) + 0.55 * wave, 0.0, 1.0);
    light = mix(light, vec3(0.95, 0.98, 0.95) * (skyLight * 0.7 + sunLight * 0.38 * sunlit), foam * 0.85);

    float film = 0.15 + 0.4 * unrest; // calm water that is shallow is clear
    float alpha = smoothstep(0.06, 0.12, depth) * mix(film, 1.0, smoothstep(0.1, 0.55, murk)) * (1.0 - clearness * (1.0 - mirror) * (1.0 - 0.4 * net)) + foam * 0.3;
    alpha = clamp(alpha, 0.0, 1.0) * smoothstep(0.05, 0.10, shore) * step(0.0, gap);
    pixel = vec4(toScreen(light, point) * alpha, alpha);
}
