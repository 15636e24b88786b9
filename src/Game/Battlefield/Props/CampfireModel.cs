/*
 * Draws stones, a dark disc of ash and logs, placing stones and logs by sine and cosine round the
 * middle.
 */
namespace Game.Battlefield.Props;

/// <summary>A ring of stones, and logs that lean against each other.</summary>
public sealed class CampfireModel : Model
{
    protected override void Draw(Pen pen)
    {
        for (var i = 0; i < 9; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * i / 9);
            // The seed gives each stone dents of its own. As nine is odd, the last and the first
            // have the same colour.
            pen.In(i % 2 == 0 ? 0x9A968Cu : 0xBDB4A2u, gloss: 0.05f).Blob(new(sine * 0.62f, 0.08f, cosine * 0.62f), new(0.17f, 0.14f, 0.15f), fineness: 1,
                dents: 0.3f, seed: i);
        }
        pen.In(new Paint(0x2E2420, 0)).Disc(default, Vector3.UnitY, 0.55f, 0.03f, 18);
        for (var i = 0; i < 5; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * i / 5 + 0.3f);
            // The upper end lies 0.05 beyond the middle, so the logs cross at the top.
            pen.In(new Paint(i % 2 == 0 ? 0x7A4E30u : 0x5A3A26u, 0.02f)).Rod(new(sine * 0.42f, 0.05f, cosine * 0.42f),
                new(-sine * 0.05f, 0.5f, -cosine * 0.05f), 0.07f, 0.05f, 8);
        }
    }
}
