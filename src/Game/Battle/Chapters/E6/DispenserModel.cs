using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>A bottle of liquid soap in its true size beside a toy. It has fallen over: its pump points left, and blows ahead. It has a face, and looks after its bubbles. Its origin is below the middle of the bottle.</summary>
sealed class DispenserModel : Model
{
    /// <summary>Where bubbles come out.</summary>
    public static readonly Vector3 Mouth = new(Middle - Neck - 0.8f, Radius, 2.6f);

    /// <summary>Of the bottle, in metres.</summary>
    public const float Radius = 2.1f, Length = 6;

    const float Middle = Length / 2, Shoulder = 5, Neck = Length;

    static readonly Vector3 Lying = new(0, 0, 90);

    static readonly Paint Soap = new(0xF58A1E, 0.5f), Label = new(0xFFF4E0, 0.15f), Foam = new(0x2F9FC8, 0.3f), Pump = new(0xFBF7EE, 0.35f), Ring = new(0x2F9FC8, 0.5f),
        Eye = new(0xFFFFFF, 0.5f, glow: 0.3f), Black = new(0x2A2230, 0.6f), Blush = new(0xFF8E7A, 0.2f);

    /// <param name="pressed">From 0, out, to 1.</param>
    public static Vector3 PumpAt(float pressed) => new(Middle - Neck + 0.4f * pressed, Radius, 0);

    protected override Baking Baking => Baking.Toy with { Reach = 0.9f, Zenith = 0.2f };

    protected override void Draw(Pen pen)
    {
        var bottle = pen.At(new(Middle, Radius, 0), turn: Lying);
        bottle.In(Soap).Lathe(56, (0, 0), (Radius - 0.2f, 0), (Radius, 0.22f), (Radius, Shoulder - 0.3f), (Radius - 0.12f, Shoulder), (Radius - 0.5f, Shoulder + 0.35f), (0.75f, Shoulder + 0.55f));
        bottle.In(Label).Lathe(56, (Radius + 0.012f, 0.4f), (Radius + 0.012f, 4.6f));
        foreach (var end in new[] { 0.5f, 4.32f })
            bottle.In(Foam).Lathe(56, (Radius + 0.02f, end), (Radius + 0.02f, end + 0.18f));
        bottle.In(Ring).Lathe(36, (0.85f, Shoulder + 0.45f), (0.88f, Shoulder + 0.55f), (0.88f, Shoulder + 0.85f), (0.75f, Shoulder + 0.95f), (0, Shoulder + 0.95f));
        DrawFace(pen.At(Middle - 2.5f, Radius, 0));
        var pump = pen.Piece("pump", at: PumpAt(0), turn: Lying).At(default, scale: 1.6f);
        pump.In(Pump).Rod(default, new(0, 0.5f, 0), 0.17f, segments: 14);
        pump.In(Pump).Lathe(32, (0, 0.4f), (0.42f, 0.4f), (0.5f, 0.5f), (0.48f, 0.72f), (0.36f, 0.8f), (0, 0.82f));
        pump.In(Pump).Taper(0.2f, 0.15f, 12, new(0, 0.58f, 0.2f), new(0, 0.6f, 0.9f), new(0, 0.56f, 1.35f), new(0, 0.42f, 1.55f));
        pump.In(Ring).Hoop(new(0, 0.41f, 1.57f), Vector3.Normalize(new(0, -1, 0.5f)), 0.2f, 0.06f, segments: 16);
    }

    /// <summary>Round the bottle, from above to the name of what is in it.</summary>
    /// <param name="pen">In the middle of the bottle.</param>
    static void DrawFace(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var eye = OnLabel(104).At(side * 0.76f, 0, 0.1f);
            eye.In(Eye).Ball(default, 0.72f, segments: 28);
            eye.In(Black).Ball(new(-0.2f, -0.12f, -0.36f), 0.42f, segments: 22);
            eye.In(Eye).Ball(new(-0.34f, -0.08f, -0.76f), 0.12f, segments: 10);
            OnLabel(68).In(Blush).Disc(new(side * 1.4f, 0, 0.02f), -Vector3.UnitZ, 0.34f, 0.08f, segments: 24);
        }
        OnLabel(72).In(Black).Tube(0.1f, [.. from i in Enumerable.Range(-5, 11) let way = MathF.SinCos(i * 0.24f) select new Vector3(0.85f * way.Sin, 0.3f - 0.6f * way.Cos, 0)]);
        OnLabel(36).At(0, 0, -0.06f).In(Foam).Write("SOAP", height: 0.66f, stroke: 0.17f);

        Pen OnLabel(float up) => pen.At(default, turn: new(up, 0, 0)).At(0, 0, -Radius);
    }
}
