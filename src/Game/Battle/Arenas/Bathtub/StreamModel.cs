/*
 * Draws falling water as a wavy lathed column that hangs from the pen's origin down to -Length, so
 * that users can scale it by that constant.
 */
namespace Game.Battle.Arenas.Bathtub;

/// <summary>Water that falls from the mouth of the tap.</summary>
sealed class StreamModel : Model
{
    public const float Length = 3.05f;

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        var water = pen.In(new Paint(0x9FE2F4, 0.5f, glow: 0.4f));
        water.Lathe(20, static (angle, height) => 1 + 0.07f * MathF.Sin(angle * 5 + height * 2.5f),
            (0.55f, -Length), (0.46f, -Length * 0.6f), (0.42f, -0.8f), (0.45f, 0));
    }
}
