/*
 * Draws string, knot, skin and gleam upwards from the origin, where the string is tied, so the
 * whole balloon turns and shrinks about that point.
 */
namespace Game.Battle.Chapters.E8.Flying;

/// <summary>A balloon over the end of its string.</summary>
sealed class BalloonModel(uint rubber) : Model
{
    /// <summary>Metres.</summary>
    public const float String = 1.5f, Radius = 1.05f;

    /// <summary>Its middle.</summary>
    public static readonly Vector3 Head = new(0, String + 1.15f * Radius, 0);

    static readonly Paint Twine = new(0xFFF6E4, 0), Shine = new(0xFFFFFF, 0.3f, glow: 0.8f);

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        pen.In(Twine).Rod(default, new(0, String, 0), 0.03f, segments: 5);
        var skin = pen.At(0, String, 0).In(new Paint(rubber, 0.6f, glow: 0.44f));
        skin.Lathe(10, (0.13f, -0.1f), (0.04f, 0.02f), (0.12f, 0.08f));
        // Ten points from pole to pole: the height runs from 0 to 2.3 Radius, so Head lies
        // halfway. The factor grows from 0.72 below to 1 above, which makes the top fuller.
        skin.Lathe(24, [.. from step in Enumerable.Range(0, 10)
                          let way = MathF.SinCos(MathF.PI * step / 9)
                          select (Radius * way.Sin * (0.86f - 0.14f * way.Cos), 1.15f * Radius * (1 - way.Cos))]);
        skin.At(new(0, 2.22f * Radius, 0.3f * Radius), turn: new(18, 0, 0)).In(Shine).Egg(default, new(0.36f, 0.08f, 0.2f), segments: 16);
    }
}
