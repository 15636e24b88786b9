/*
 * Turns profiles of radius and height into a bar and a dot; each begins and ends at radius 0,
 * which closes it.
 */
namespace Game.Battle.Levels;

/// <summary>A fat exclamation mark of painted wood. It looks the same from all sides.</summary>
public sealed class NoticeModel : Model
{
    static readonly Paint Red = new(0xFF4A2E, gloss: 0.4f, glow: 0.6f), Rim = new(0xFFF3D6, gloss: 0.3f, glow: 0.75f);

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        pen.In(Red).Lathe(20, (0, 0.34f), (0.13f, 0.36f), (0.17f, 0.42f), (0.29f, 1.1f), (0.25f, 1.22f), (0.12f, 1.28f), (0, 1.29f));
        pen.In(Red).Lathe(20, (0, -0.12f), (0.12f, -0.09f), (0.19f, 0), (0.19f, 0.08f), (0.12f, 0.18f), (0, 0.21f));
        // Wider but set 0.12 back, so from the front the red stays about 0.04 ahead and this shows
        // as a border.
        pen.In(Rim).At(0, 0, 0.12f).Lathe(20, (0, 0.28f), (0.17f, 0.29f), (0.24f, 0.38f), (0.37f, 1.1f), (0.33f, 1.28f), (0.15f, 1.37f), (0, 1.38f));
    }
}
