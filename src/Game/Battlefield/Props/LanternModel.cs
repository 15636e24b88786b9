namespace Game.Battlefield.Props;

/// <summary>An old street lamp: a post with a bow, and a glass that glows.</summary>
public sealed class LanternModel : Model
{
    /// <summary>Where its light is.</summary>
    public static readonly Vector3 Flame = new(0.42f, 2.0f, 0);

    static readonly Paint Iron = new(0x3C4450, 0.4f), Glass = new(0xFFE3A0, 0.3f, glow: 1);

    protected override void Draw(Pen pen)
    {
        pen.In(Iron).Lathe(10, (0.24f, 0), (0.24f, 0.12f), (0.11f, 0.2f), (0.07f, 0.6f), (0.055f, 2.3f), (0, 2.35f));
        pen.In(Iron).Tube(0.035f, new(0, 2.25f, 0), new(0.15f, 2.48f, 0), new(0.34f, 2.5f, 0), Flame + new Vector3(0, 0.35f, 0));
        var lamp = pen.At(Flame);
        lamp.In(Glass).Box(0, 0, 0, 0.24f, 0.32f, 0.24f, 0.03f, topWidth: 1.3f, topDepth: 1.3f);
        lamp.In(Iron).Box(0, 0.22f, 0, 0.42f, 0.12f, 0.42f, 0.02f, topWidth: 0.35f, topDepth: 0.35f);
        lamp.In(Iron).Box(0, -0.18f, 0, 0.26f, 0.05f, 0.26f, 0.015f);
    }
}
