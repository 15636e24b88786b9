namespace Game.Workshop.Bridge;

/// <summary>A toy drum on which a run ends. Its skin lies at height 0; the way onto it comes from -x.</summary>
sealed class DrumModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 6, Height = 2.6f, Rim = 0.36f;

    /// <summary>The rim is made of so many pieces, of which some are left out for the way on.</summary>
    public const int RimPieces = 28;

    static readonly Paint Skin = new(0xF4E9D2, 0.05f), Red = new(0xC8413A, 0.1f), Blue = new(0x2E6FC0, 0.12f), Brass = new(0xD8A64A, 0.5f), Rope = new(0xF7EFD8, 0);

    protected override Baking Baking { get; } = Baking.Toy with { IsOnGround = false, Zenith = 0.15f };

    /// <summary>Degrees of the middles of the pieces of its rim, from +x. The gap is no narrower than the bridge that leads there.</summary>
    public static IEnumerable<float> RimTurns =>
        from i in Enumerable.Range(0, RimPieces) let turn = (i + 0.5f) * 360 / RimPieces where Math.Abs(turn - 180) > 20 select turn;

    protected override void Draw(Pen pen)
    {
        pen.In(Skin).Lathe(56, (Radius - 0.1f, -0.3f), (Radius - 0.1f, 0), (0, 0));
        pen.In(Red).Lathe(56, (Radius - 0.2f, -Height + 0.3f), (Radius - 0.2f, -0.3f));
        pen.In(Blue).Lathe(56, (Radius - 0.1f, -Height), (Radius + 0.08f, -Height + 0.05f), (Radius + 0.08f, -Height + 0.4f), (Radius - 0.15f, -Height + 0.45f));
        foreach (var turn in RimTurns)
            pen.At(default, turn: new(0, turn, 0)).In(Blue).Box(Radius, -0.1f, 0, 0.26f, 0.2f + 2 * Rim - 0.2f, 2 * MathF.PI * Radius / RimPieces + 0.04f, 0.05f);
        for (var i = 0; i < RimPieces; i++)
        {
            Vector3 At(int place, float height) => Vector3.Transform(new(Radius - 0.05f, height, 0), Space.Turn(0, place * 360f / RimPieces));
            pen.In(Rope).Rod(At(i, i % 2 == 0 ? -0.3f : -Height + 0.4f), At(i + 1, i % 2 == 0 ? -Height + 0.4f : -0.3f), 0.06f, segments: 6);
        }
        pen.In(0xE8C9A0, 0.03f).Lathe(40, (2.5f, 0), (2.5f, 0.012f), (2.3f, 0.012f), (2.3f, 0));
        for (var i = 0; i < 5; i++)
            pen.At(default, turn: new(0, i * 72, 0)).In(0xF2B632, 0.15f).Convex(0, new(0, 0.004f, 1.9f), new(-0.62f, 0.004f, 0), new(0.62f, 0.004f, 0), new(0, 0.004f, -0.4f), new(0, 0.03f, 0.3f));
        pen.In(Brass).Disc(default, Vector3.UnitY, 0.2f, 0.05f);
    }
}
