using Game.Combat.Paints;

namespace Game.Battle.Chapters.E5;

/// <summary>Where a blob of the player's blue has burst.</summary>
sealed class PuddleModel : Model
{
    static readonly Paint Wet = new(TeamColors.Own, 0.2f);

    /// <param name="size">How far it reaches from its middle, in metres.</param>
    static Vector2[] Outline(Vector2 size, int seed) =>
        [.. Enumerable.Range(0, 22).Select(i => MathF.SinCos(MathF.Tau * i / 22) is var way
            ? new Vector2(way.Cos, way.Sin) * size * (0.8f + 0.2f * Noise.Smooth(new(way.Cos * 2, way.Sin * 2, seed))) : default)];

    protected override void Draw(Pen pen)
    {
        pen.In(Wet).Plate(Outline(new(1, 0.9f), seed: 4), 0, 0.02f, 0.008f);
        for (var i = 0; i < 7; i++)
            pen.At(Vector3.Transform(new(0, 0, 1.15f + 0.3f * Noise.Pick(i)), Space.Turn(0, i * 52))).In(Wet).Plate(Outline(new(0.12f + 0.16f * Noise.Pick(i, 1)), i), 0, 0.02f, 0.008f);
    }
}
