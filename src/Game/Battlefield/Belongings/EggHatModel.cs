/*
 * Draws a closed dome of shell and hangs a ring of pointed teeth from its rim, which At places by
 * number.
 */
namespace Game.Battlefield.Belongings;

/// <summary>The upper part of an eggshell, with a jagged rim. Whoever hatches wears it.</summary>
sealed class EggHatModel : Model
{
    const float Radius = 0.72f;
    const int Teeth = 9;

    static readonly Paint Shell = new(0xFFF4E2, 0.3f, glow: 0.2f);

    protected override void Draw(Pen pen)
    {
        pen.In(Shell).Lathe(24, (Radius, 0.2f), (Radius * 0.95f, 0.42f), (Radius * 0.78f, 0.68f), (Radius * 0.45f, 0.88f), (0, 0.95f));
        for (var i = 0; i < Teeth; i++)
        {
            // The teeth begin at 0.22, above the lower edge of the dome at 0.2, so no seam opens.
            // The last ends at number 9, where the first began.
            var (from, tip, to) = (At(i, 0.22f), At(i + 0.5f, -0.08f), At(i + 1, 0.22f));
            // The inner corners are drawn in towards the origin, which makes the shell about 0.05
            // thick.
            pen.In(Shell).Convex(0, from, tip, to, from * 0.93f, tip * 0.93f, to * 0.93f);
        }
    }

    static Vector3 At(float tooth, float height)
    {
        var (sine, cosine) = MathF.SinCos(MathF.Tau * tooth / Teeth);
        return new(sine * Radius, height, cosine * Radius);
    }
}
