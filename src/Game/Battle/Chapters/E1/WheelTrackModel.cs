/*
 * Lays two flat ribbons along one path, WayAt, the narrow groove over the wider ridge.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>A groove in the sand, with a loop where the wheel could not make up its mind.</summary>
sealed class WheelTrackModel : Model
{
    const float Loop = 1.9f;

    static readonly Vector2 From = new(6.2f, 0.6f), To = new(-5.6f, 1.2f);
    static readonly Paint Groove = new(0xE0903C, 0), Ridge = new(0xFFF4D2, 0);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        // The ridge lies 0.015 lower and is wider, so it shows on either side of the groove.
        pen.At(0, 0.02f, 0).In(Ridge).Ribbon(WayAt, 0, 1, 0.85f, steps: 60);
        pen.At(0, 0.035f, 0).In(Groove).Ribbon(WayAt, 0, 1, 0.45f, steps: 60);
    }

    static Vector2 WayAt(float share)
    {
        // A full turn within the middle half of the way; before and after, the clamp leaves no
        // offset. At 0.5 it is half round, 2 * Loop = 3.8 aside.
        var (sine, cosine) = MathF.SinCos(MathF.Tau * Math.Clamp((share - 0.25f) / 0.5f, 0, 1));
        return Vector2.Lerp(From, To, share) + new Vector2(-Loop * sine, Loop * (1 - cosine) + 1.2f * MathF.Sin(MathF.PI * share));
    }
}
