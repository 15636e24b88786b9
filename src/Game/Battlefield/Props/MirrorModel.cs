/*
 * Draws a round mirror with its handle up, and eight stones around the spot where it meets the
 * ground. DrawMirror is apart from the stones, so that the mirror can be drawn without them.
 */
namespace Game.Battlefield.Props;

/// <summary>A hand mirror, stuck into the ground with its handle up. There is glass on both sides, in a frame of celluloid.</summary>
sealed class MirrorModel : Model
{
    /// <summary>Of the glass, in metres.</summary>
    public const float Radius = 1.2f;

    static readonly Paint Frame = new(0xEE6C86, 0.5f), Gold = new(0xE8BE62, 0.6f), Glass = new(0x86C4E4, 0.9f, glow: 0.2f), Shine = new(0xFFFFFF, 0.9f, glow: 0.45f),
        Stone = new(0x9C958C, 0.05f);

    protected override void Draw(Pen pen)
    {
        DrawMirror(pen);
        for (var i = 0; i < 8; i++)
        {
            // The stones lie on an ellipse, 0.72 m out to the sides but 0.34 m to front and back,
            // as the mirror is thin. Their index is the seed, so each has its own shape.
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 8);
            pen.In(Stone).Blob(new(cosine * 0.72f, 0.04f, sine * 0.34f), new Vector3(0.22f, 0.16f, 0.19f) * (0.8f + 0.4f * Noise.Pick(i, 3)), dents: 0.15f, seed: i);
        }
    }

    /// <param name="pen">Where its glass meets the ground.</param>
    internal static void DrawMirror(Pen pen)
    {
        // The middle is at 1.08 m with a radius of 1.2 m, so the lowest 12 cm of the glass are in
        // the ground.
        var mirror = pen.At(0, Radius * 0.9f, 0);
        mirror.In(Frame).Hoop(default, Vector3.UnitZ, Radius, 0.16f, segments: 44);
        mirror.In(Frame).Taper(0.17f, 0.13f, 12, new(0, Radius + 0.05f, 0), new(0, Radius + 0.3f, 0), new(0, Radius + 0.95f, 0));
        mirror.In(Frame).Ball(new(0, Radius + 1, 0), 0.2f);
        mirror.In(Gold).Hoop(new(0, Radius + 0.22f, 0), Vector3.UnitY, 0.16f, 0.045f);
        foreach (var side in new[] { -1, 1 })
        {
            // The face at positive Z is turned round, so that -Z points outwards for both and the
            // same steps draw either.
            var face = mirror.At(new(0, 0, side * 0.03f), turn: new(0, side < 0 ? 0 : 180, 0));
            face.In(Glass).Disc(default, -Vector3.UnitZ, Radius - 0.06f, 0.05f, segments: 40);
            face.In(Gold).Hoop(new(0, 0, -0.06f), Vector3.UnitZ, Radius - 0.13f, 0.035f, segments: 40);
            // Turning a face round also reverses a tilt; the factor side makes up for it, and the
            // streaks on both faces lean the same way.
            foreach (var (across, length, width) in new[] { (0.2f, 1.7f, 0.24f), (-0.16f, 1.75f, 0.08f) })
                face.At(new(across, across * 0.6f, -0.052f), turn: new(0, 0, -24 * side)).In(Shine).Box(0, 0, 0, width, length, 0.012f, 0);
        }
    }
}
