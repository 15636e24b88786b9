/*
 * Builds the ball from eight rows of flat mirrors over a slightly smaller ball of grout. Draw
 * works out each row's mirror count, gaps and colours, and DrawMirror turns the angles into four
 * corners.
 */
namespace Game.Battlefield.Ballroom;

/// <summary>A ball, all covered with mirrors. Every other one is silver; those between them are pink, turquoise and golden.</summary>
sealed class BallModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 3.7f;

    static readonly Paint Grout = new(0x5A48A0, 0.3f, glow: 0.1f), Silver = new(0x98B4F8, 0.5f, glow: 0.5f);
    static readonly Paint[] Bright = [new(0xFF2E90, 0.5f, glow: 0.5f), new(0x00C4D0, 0.5f, glow: 0.5f), new(0xFFB400, 0.5f, glow: 0.5f)];

    protected override void Draw(Pen pen)
    {
        const int Rows = 8;
        const float High = MathF.PI / Rows, Gap = 0.035f / Radius; // radians
        // Flat mirrors sink about 0.14 metres below the round surface at their middles near the
        // equator, so the grout must lie deeper.
        pen.In(Grout).Ball(default, Radius - 0.16f, segments: 28);
        for (var row = 0; row < Rows; row++)
        {
            var foot = row * High - MathF.PI / 2;
            var around = MathF.Cos(foot + High / 2); // compared with the equator
            // Doubling keeps the count even, so silver alternates without a break where the ring
            // closes. The lowest row gets 4, those beside the equator 16.
            var count = 2 * (int)MathF.Round(Rows * around);
            for (var i = 0; i < count; i++)
            {
                // Dividing by the row's relative girth keeps the gaps about equally wide in
                // metres.
                var (from, to) = (MathF.Tau * i / count + Gap / around, MathF.Tau * (i + 1) / count - Gap / around);
                DrawMirror(pen, (i + row) % 2 == 0 ? Silver : Bright[(i / 2 + row) % Bright.Length], from, to, foot + Gap, foot + High - Gap);
            }
        }
    }

    /// <summary>A flat one, whose corners touch the ball. It shines from above.</summary>
    static void DrawMirror(Pen pen, Paint paint, float from, float to, float foot, float head)
    {
        var normal = On((from + to) / 2, (foot + head) / 2);
        int Corner(float angle, float latitude, float shine) => pen.In(paint with { Color = Color.Lerp(paint.Color, Color.White, shine) }).Corner(Radius * On(angle, latitude), normal);
        pen.Quad(Corner(from, head, 0.45f), Corner(from, foot, 0), Corner(to, foot, 0), Corner(to, head, 0));

        static Vector3 On(float angle, float latitude) => new(MathF.Cos(angle) * MathF.Cos(latitude), MathF.Sin(latitude), MathF.Sin(angle) * MathF.Cos(latitude));
    }
}
