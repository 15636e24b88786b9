using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>Its near end is a mouth, wide open: the upper lip is the rim of the tin, and one drives in over the lower one and the tongue, between two hands.</summary>
sealed class LaughingTinModel : LyingTinModel
{
    /// <summary>How far the lower jaw reaches out over the floor, in metres, and from one of the things that lie on it to the next.</summary>
    const float Jaw = 3.1f, Layer = 0.03f;

    static readonly Paint Lips = new(0xF0405E, 0.4f, glow: 0.1f), Throat = new(0x6E1838, 0), Tongue = new(0xFF7492, 0.1f, glow: 0.1f), Way = new(0xFFF6E4, 0, glow: 0.2f), Teeth = new(0xFFFFFF, 0.4f, glow: 0.2f), Sleeve = new(0x3A2E48, 0.3f);

    protected override void DrawNearEnd(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var (from, to) = Match(-1, side);
            pen.In(Sleeve).Rod(from, to, 0.2f, segments: 12);
            DrawGlove(pen.At(to, turn: new(0, float.RadiansToDegrees(MathF.Atan2(to.X - from.X, to.Z - from.Z)), 0)), side);
        }
        DrawFace(pen.At(0, 0, -Length / 2));
    }

    /// <summary>Its fingers lead along z.</summary>
    /// <param name="pen">On the wrist.</param>
    /// <param name="side">Where the thumb is not.</param>
    static void DrawGlove(Pen pen, int side)
    {
        pen = pen.In(Teeth);
        pen.Egg(new(0, 0.1f, 0.2f), new(0.5f, 0.36f, 0.5f), segments: 20);
        foreach (var turn in new[] { -28, 0, 28, side * 95 })
            if (MathF.SinCos(float.DegreesToRadians(turn)) is var way)
                pen.Bolster(10, (new(way.Sin * 0.3f, 0.14f, 0.2f + way.Cos * 0.3f), 0.18f), (new(way.Sin * 0.78f, 0.16f, 0.2f + way.Cos * 0.78f), 0.17f));
    }

    /// <summary>It looks up at whoever wants in.</summary>
    /// <param name="pen">On the floor, in the middle of its mouth.</param>
    static void DrawFace(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(new(side * 1.02f, Middle + Radius + 0.35f, 0.95f), new(-side * 0.12f, 1, -0.75f)).Eye(1.08f);
            pen.At(new(side * 0.4f, Middle + Radius - 0.4f, -0.45f), turn: new(35, 0, 0)).In(Teeth).Box(default, new(0.74f, 0.9f, 0.22f), 0.09f);
        }
        pen.In(Lips).Hoop(new(0, Middle, 0), Vector3.UnitZ, Radius, 0.3f, segments: 48);
        var jaw = pen.At(default, turn: new(0, 180, 0));
        jaw.At(0, Layer, 0).In(Lips).Patch(way => Oval(way, Radius + 0.25f, Jaw + 0.4f), share: 0.5f);
        jaw.At(0, 2 * Layer, 0).In(Throat).Patch(way => Oval(way, Radius - 0.1f, Jaw), share: 0.5f);
        jaw.At(0, 3 * Layer, Jaw * 0.52f).In(Tongue).Patch(way => Oval(way, 1.75f, Jaw * 0.44f));
        foreach (var side in new[] { -1, 1 })
            pen.At(new(side * 0.4f, 4 * Layer, -Jaw * 0.5f), turn: new(0, side * 45, 0)).In(Way).Sheet(1.2f, 0.3f, 1.2f);
    }

    /// <summary>How far it is to the rim of an oval.</summary>
    /// <param name="way">In radians from x on towards z.</param>
    static float Oval(float way, float alongX, float alongZ) => 1 / new Vector2(MathF.Cos(way) / alongX, MathF.Sin(way) / alongZ).Length();
}
