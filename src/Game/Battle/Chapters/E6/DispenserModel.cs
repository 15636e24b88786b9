namespace Game.Battle.Chapters.E6;

/// <summary>A bottle of liquid soap in its true size beside a toy, with a pump that blows ahead.</summary>
sealed class DispenserModel : Model
{
    /// <summary>Where bubbles come out.</summary>
    public static readonly Vector3 Mouth = new(0, 3, 1.9f);

    /// <summary>Of the bottle, in metres.</summary>
    public const float Radius = 0.95f;

    const float Shoulder = 2.3f, Neck = Shoulder + 0.7f;

    static readonly Paint Soap = new(0xF0819F, 0.45f), Puddle = new(0xFF9DB8, 0.4f, glow: 0.15f), Shine = new(0xFFFFFF, 0, glow: 0.7f), Lather = new(0xFFFAFC, 0.6f, glow: 0.75f), Label = new(0xFFF4E0, 0.15f), Foam = new(0x8FD3E8, 0.3f), Pump = new(0xFBF7EE, 0.35f), Ring = new(0xD9A845, 0.5f);

    static readonly Color Foamy = Color.Hex(0xFFF0F6), Rainbow = Color.Hex(0xE7A6E0);

    /// <summary>Bubbles on the puddle and beside it: x, z and radius, in metres.</summary>
    static readonly (float X, float Z, float Radius)[] Froth =
    [
        (1.4f, -0.75f, 0.5f), (2.15f, -0.4f, 0.66f), (2.85f, 0.25f, 0.5f), (2.3f, 0.5f, 0.36f), (3.3f, 0.95f, 0.32f), (1.65f, 0.1f, 0.3f), (0.7f, -1.3f, 0.28f), (-0.9f, 2.5f, 0.5f), (-0.3f, 2.95f, 0.36f), (3.9f, 0.1f, 0.2f),
    ];

    /// <param name="pressed">From 0, up, to 1.</param>
    public static Vector3 PumpAt(float pressed) => new(0, Neck - 0.4f * pressed, 0);

    protected override Baking Baking => Baking.Toy with { Reach = 0.9f, Zenith = 0.2f };

    protected override void Draw(Pen pen)
    {
        pen.In(Soap).Lathe(32, (0, 0), (Radius - 0.15f, 0), (Radius, 0.18f), (Radius, Shoulder), (Radius - 0.12f, Shoulder + 0.22f),
            (0.42f, Shoulder + 0.42f), (0.38f, Shoulder + 0.5f));
        pen.In(Label).Lathe(32, (Radius + 0.012f, 0.5f), (Radius + 0.012f, 1.95f));
        for (var i = 0; i < 5; i++) // bubbles all round it
            foreach (var (up, aside, radius) in new[] { (1.05f, 0f, 0.36f), (1.6f, 0.45f, 0.2f), (0.72f, 0.62f, 0.13f) })
            {
                var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 5 + aside);
                pen.In(Foam).Disc(new Vector3(cosine * (Radius - 0.04f), up, sine * (Radius - 0.04f)), new(cosine, 0, sine), radius, 0.08f, segments: 16);
            }
        pen.In(Ring).Lathe(24, (0.5f, Shoulder + 0.42f), (0.52f, Shoulder + 0.5f), (0.52f, Shoulder + 0.72f), (0.44f, Shoulder + 0.78f), (0, Shoulder + 0.78f));
        pen.At(0.7f, 0, 0.9f).In(Puddle).Shaded(static (place, soap) => Color.Lerp(soap, Foamy, 0.8f * Math.Clamp(place.XZ_To_Vector2().Length() - 1.2f, 0, 1))).Lathe(48, static (angle, _) => 1 + 0.06f * MathF.Sin(2 * angle + 1) + 0.09f * MathF.Sin(3 * angle) + 0.04f * MathF.Sin(5 * angle), (2.2f, 0.01f), (2.05f, 0.06f), (1.2f, 0.07f), (0, 0.07f)); // somebody has played with it
        foreach (var (x, z, turn) in new[] { (1.9f, 2.3f, 30), (2.5f, 1.7f, 55) }) // light on it
            pen.At(new(x, 0.075f, z), turn: new(0, turn, 0)).At(Matrix4x4.CreateScale(1, 1, 0.22f)).In(Shine).Lathe(20, (turn / 90f, 0), (0, 0));
        foreach (var (x, z, radius) in Froth)
        {
            pen.At(x, 0.03f, z).In(Lather).Shaded((place, film) => Color.Lerp(Rainbow, film, place.Y / radius)).Lathe(18, (radius, 0), (radius * 0.92f, radius * 0.4f), (radius * 0.6f, radius * 0.8f), (0, radius));
            pen.In(Shine).Disc(new Vector3(x - 0.28f * radius, 0.9f * radius, z + 0.1f * radius), Vector3.Normalize(new(-0.3f, 1, -0.2f)), radius * 0.2f, 0.02f, segments: 8);
        }
        var pump = pen.Piece("pump", at: PumpAt(0));
        pump.In(Pump).Rod(default, new(0, 0.5f, 0), 0.17f, segments: 14);
        pump.In(Pump).Lathe(24, (0, 0.4f), (0.42f, 0.4f), (0.5f, 0.5f), (0.48f, 0.72f), (0.36f, 0.8f), (0, 0.82f));
        pump.In(Pump).Taper(0.2f, 0.15f, 12, new(0, 0.58f, 0.2f), new(0, 0.6f, 0.9f), new(0, 0.56f, 1.35f), new(0, 0.42f, 1.55f));
        pump.In(Ring).Hoop(new(0, 0.41f, 1.57f), Vector3.Normalize(new(0, -1, 0.5f)), 0.2f, 0.06f, segments: 16);
    }
}
