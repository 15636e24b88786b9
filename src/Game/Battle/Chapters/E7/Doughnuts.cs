namespace Game.Battle.Chapters.E7;

/// <summary>Doughnuts to touch: round, with thick icing.</summary>
static class Doughnuts
{
    static readonly Paint Dough = new(0xE8A24E, 0.05f, glow: 0.15f), Icing = new(0xFF62A6, 0.4f, glow: 0.2f);
    static readonly Paint[] Sprinkles = [.. new uint[] { 0xFFFFFF, 0xFFE03A, 0x35D0E0, 0x8A5CF5 }.Select(static rgb => new Paint(rgb, 0.2f, glow: 0.3f))];

    /// <summary>It lies around the pen, with its icing up along y.</summary>
    /// <param name="radius">To the middle of its dough, in metres.</param>
    /// <param name="thick">From there to its skin.</param>
    public static void Doughnut(this Pen pen, float radius, float thick)
    {
        pen.In(Dough).Ring(radius, thick, rings: 6, static _ => (150, 390));
        pen.In(Icing).Ring(radius, 1.09f * thick, rings: 8, static angle => (-14 + 15 * MathF.Sin(6 * angle), 186));
        const int Count = 15;
        for (var i = 0; i < Count; i++)
        {
            var (angle, side) = (MathF.Tau * i / Count, float.DegreesToRadians(i % 3 * 38 + 42));
            var (sine, cosine) = MathF.SinCos(side);
            var away = new Vector3(MathF.Cos(angle) * cosine, sine, MathF.Sin(angle) * cosine);
            var middle = radius * new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle));
            pen.Along(middle + 1.07f * thick * away, away).At(default, turn: new(0, 77 * i, 0)).At(Matrix4x4.CreateScale(0.11f, 0.11f, 0.26f))
                .In(Sprinkles[i % Sprinkles.Length]).Dome(default, 1, segments: 10);
        }
    }

    /// <summary>Bent round the pen's y.</summary>
    /// <param name="part">Which part of its skin there is by the angle about y, in degrees: 0 is outside, 90 up.</param>
    static void Ring(this Pen pen, float radius, float thick, int rings, Func<float, (float From, float To)> part)
    {
        const int Around = 36;
        int[] last = [];
        for (var i = 0; i <= Around; i++)
        {
            var angle = MathF.Tau * i / Around;
            var (outward, (start, end)) = (new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle)), part(angle));
            int[] next = [.. from ring in Enumerable.Range(0, rings + 1)
                let turn = MathF.SinCos(float.DegreesToRadians(float.Lerp(start, end, (float)ring / rings)))
                let away = turn.Cos * outward + turn.Sin * Vector3.UnitY
                select pen.Corner(radius * outward + thick * away, away)];
            for (var ring = 0; last.Length > 0 && ring < rings; ring++)
                pen.Quad(last[ring], next[ring], next[ring + 1], last[ring + 1]);
            last = next;
        }
    }
}
