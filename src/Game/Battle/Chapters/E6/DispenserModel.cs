namespace Game.Battle.Chapters.E6;

/// <summary>A bottle of liquid soap in its true size beside a toy, with a pump that blows ahead.</summary>
sealed class DispenserModel : Model
{
    /// <summary>Where bubbles come out.</summary>
    public static readonly Vector3 Mouth = new(0, 3.9f, 2.4f);

    /// <summary>Of the bottle, in metres.</summary>
    public const float Radius = 1.4f;

    const float Shoulder = 3, Neck = Shoulder + 0.9f;

    static readonly Paint Soap = new(0xF58A1E, 0.5f), Label = new(0xFFF4E0, 0.15f), Foam = new(0x2F9FC8, 0.3f), Pump = new(0xFBF7EE, 0.35f), Ring = new(0x2F9FC8, 0.5f);

    /// <param name="pressed">From 0, up, to 1.</param>
    public static Vector3 PumpAt(float pressed) => new(0, Neck - 0.4f * pressed, 0);

    protected override Baking Baking => Baking.Toy with { Reach = 0.9f, Zenith = 0.2f };

    protected override void Draw(Pen pen)
    {
        pen.In(Soap).Lathe(56, (0, 0), (Radius - 0.15f, 0), (Radius, 0.18f), (Radius, Shoulder), (Radius - 0.2f, Shoulder + 0.3f),
            (0.6f, Shoulder + 0.55f));
        pen.In(Label).Lathe(56, (Radius + 0.012f, 0.6f), (Radius + 0.012f, 2.55f));
        for (var i = 0; i < 5; i++) // bubbles all round it
            foreach (var (up, aside, radius) in new[] { (1.4f, 0f, 0.5f), (2.1f, 0.45f, 0.28f), (0.95f, 0.62f, 0.18f) })
            {
                var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 5 + aside);
                pen.In(Foam).Disc(new Vector3(cosine * (Radius - 0.04f), up, sine * (Radius - 0.04f)), new(cosine, 0, sine), radius, 0.08f, segments: 16);
            }
        pen.In(Ring).Lathe(36, (0.7f, Shoulder + 0.5f), (0.72f, Shoulder + 0.6f), (0.72f, Shoulder + 0.9f), (0.62f, Shoulder + 1), (0, Shoulder + 1));
        var pump = pen.Piece("pump", at: PumpAt(0)).At(default, scale: 1.35f);
        pump.In(Pump).Rod(default, new(0, 0.5f, 0), 0.17f, segments: 14);
        pump.In(Pump).Lathe(32, (0, 0.4f), (0.42f, 0.4f), (0.5f, 0.5f), (0.48f, 0.72f), (0.36f, 0.8f), (0, 0.82f));
        pump.In(Pump).Taper(0.2f, 0.15f, 12, new(0, 0.58f, 0.2f), new(0, 0.6f, 0.9f), new(0, 0.56f, 1.35f), new(0, 0.42f, 1.55f));
        pump.In(Ring).Hoop(new(0, 0.41f, 1.57f), Vector3.Normalize(new(0, -1, 0.5f)), 0.2f, 0.06f, segments: 16);
    }
}
