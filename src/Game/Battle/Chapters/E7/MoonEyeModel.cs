namespace Game.Battle.Chapters.E7;

/// <summary>A great eye that looks out of the moon, with a lid that can close over it, and a brow. Its "ball" looks along z.</summary>
sealed class MoonEyeModel : Model
{
    const float Radius = 2.7f;

    /// <summary>Metres: of the middle of its ball, and of the box that is in everybody's way.</summary>
    public const float High = 0.8f;
    public static readonly Vector3 Size = new(4.4f, 2.6f, 4.4f);

    static readonly Paint White = new(0xFFFDF6, 0.5f, glow: 0.25f), Iris = new(0x7A4AE0, 0.4f, glow: 0.25f), Black = new(0x221A34, 0.6f), Shine = new(0xFFFFFF, 0.3f, glow: 0.8f), Lid = new(0xFFD86A, 0.08f, glow: 0.15f), Plum = new(0x6A2A56, 0.05f, glow: 0.1f);

    protected override Baking Baking => Baking.Flying with { Darkest = 0.7f, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        var ball = pen.Piece("ball", at: new(0, High, 0)).Along(default, Vector3.UnitZ);
        ball.In(White).Ball(default, Radius, segments: 44);
        ball.In(Iris).Dome(default, Radius * 1.01f, latitude: 50, segments: 40);
        ball.In(Black).Dome(default, Radius * 1.02f, latitude: 60, segments: 36);
        ball.In(Shine).Egg(new(0.55f, Radius * 0.94f, 0.6f), new(0.42f, 0.2f, 0.42f), segments: 20);
        ball.In(Shine).Egg(new(-0.5f, Radius * 0.97f, -0.45f), new(0.2f, 0.12f, 0.2f), segments: 14);
        var lid = pen.Piece("lid", at: new(0, High, 0)).Along(default, new(0, -0.4f, 1));
        lid.In(Lid).Dome(default, Radius * 1.06f, segments: 44);
        lid.In(Plum).Hoop(default, Vector3.UnitY, Radius * 1.05f, 0.14f, segments: 44);
        pen.In(Plum).Bolster(16, [.. from i in Enumerable.Range(-3, 7) select (new Vector3(0.8f * i, 3.1f - 0.09f * i * i, 3.3f - 0.09f * i * i), 0.42f - 0.03f * Math.Abs(i))]);
    }
}
