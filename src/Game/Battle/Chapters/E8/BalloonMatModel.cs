using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>Three great balloons of felt, as flat as the floor. All their strings end at the pen, as if whoever stands there held them.</summary>
sealed class BalloonMatModel : Model
{
    /// <summary>From the middle of a balloon to its knot, as a share of its radius.</summary>
    const float Knot = 1.3f;

    static readonly Paint Seam = new(0xFFF6DE, 0, glow: 0.2f), Shine = new(0xFFFFFF, 0, glow: 0.3f);

    /// <summary>Where the middle of each is, in metres, and its colours in the light and in the shade.</summary>
    static readonly (Vector2 Middle, float Radius, uint Light, uint Deep)[] Balloons =
        [(new(-7.2f, 2.9f), 2.8f, 0x5CD6C4, 0x38B4A8), (new(5.2f, 12.6f), 3.2f, 0x8CD0FF, 0x5CACF0), (new(-1.4f, 8.8f), 4.1f, 0xFFD648, 0xF6B42C)];

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        foreach (var (middle, radius, light, deep) in Balloons)
        {
            var away = middle.Length();
            var ray = pen.At(default, turn: new(0, float.RadiansToDegrees(MathF.Atan2(middle.X, middle.Y)), 0));
            DrawBalloon(ray.At(new(0, 0, away), scale: radius), new(light, 0, glow: 0.2f), new(deep, 0, glow: 0.2f));
            DrawString(ray.At(0, 0.045f, 0), away - Knot * radius);
        }
    }

    /// <summary>The upper pieces come first: what they hide then costs nothing.</summary>
    /// <param name="pen">In its middle. Its radius is one.</param>
    static void DrawBalloon(Pen pen, Paint light, Paint deep)
    {
        pen.At(new(-0.42f, 0.028f, 0.48f), turn: new(0, -42, 0)).At(Matrix4x4.CreateScale(1, 1, 0.5f)).In(Shine).Round(0.26f, square: 9);
        Fill(pen.At(-0.05f, 0.024f, 0.06f).In(light), 0.9f);
        Fill(pen.At(0, 0.02f, 0).In(deep), 1);
        Fill(pen.At(0, 0.016f, 0).In(Seam), 1.05f);
        pen.At(new(0, 0.02f, -Knot), turn: new(0, 30, 0)).In(deep).Patch(static _ => 0.17f, square: 9, around: 3);

        static void Fill(Pen pen, float radius) => // it narrows towards its knot
            pen.Patch(angle => radius * (1 + 0.25f * MathF.Pow(MathF.Max(0, -MathF.Sin(angle)), 5)), square: 9);
    }

    static void DrawString(Pen pen, float length) =>
        pen.In(Seam).Ribbon(along => new(-0.35f * MathF.Sin(MathF.Tau * along / length), along), 0, length, 0.2f, steps: 24);
}
