namespace Game.Battlefield.Props;

/// <summary>A street lamp of a toy town: one sees its round glass from above.</summary>
public sealed class LanternModel : Model
{
    /// <summary>Where its light is.</summary>
    public static readonly Vector3 Flame = new(0, 2.1f, 0);

    static readonly Paint Iron = new(0x2F5F66, 0.4f), Glass = new(0xFFE3A0, 0.3f, glow: 1);

    protected override void Draw(Pen pen)
    {
        pen.In(Iron).Lathe(12, (0.36f, 0), (0.34f, 0.14f), (0.14f, 0.26f), (0.1f, 1.6f), (0.3f, 1.72f));
        pen.In(Glass).Ball(Flame, 0.46f);
    }
}
