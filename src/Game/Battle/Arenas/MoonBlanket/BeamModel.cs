namespace Game.Battle.Arenas.MoonBlanket;

/// <summary>The light between a saucer and the ground. One sees only its far side: so it lies behind whoever floats in it.</summary>
sealed class BeamModel : Model
{
    /// <summary>How wide it is on the ground, from its middle, in metres.</summary>
    public const float Radius = 4;

    /// <summary>From its middle on the ground to the saucer.</summary>
    public static readonly Vector3 Way = new(3.5f, 2.4f, 5.5f);

    static readonly Paint Light = new(0xA0FFF4, 0, glow: 1);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen) =>
        pen.At(new Matrix4x4(1, 0, 0, 0, Way.X, Way.Y, Way.Z, 0, 0, 0, 1, 0, 0, 0.12f, 0, 1)).In(Light).Lathe(48, (1.6f, 1), (Radius, 0));
}
