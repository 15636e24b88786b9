using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>A bottle of liquid soap in its true size beside a toy. It has fallen over: its pump points left, and blows ahead. Its origin is below the middle of the bottle.</summary>
sealed class DispenserModel : Model
{
    /// <summary>Where bubbles come out.</summary>
    public static readonly Vector3 Mouth = new(Middle - Neck - 0.8f, Radius, 2.6f);

    /// <summary>Of the bottle, in metres.</summary>
    public const float Radius = 1.75f, Length = 5;

    const float Middle = Length / 2, Shoulder = 4.1f, Neck = Length;

    /// <summary>Degrees by which its label looks up: at the camera.</summary>
    const float Tilt = 74;

    static readonly Vector3 Lying = new(0, 0, 90);

    static readonly Paint Soap = new(0xF58A1E, 0.5f), Label = new(0xFFF4E0, 0.15f), Foam = new(0x2F9FC8, 0.3f), Pump = new(0xFBF7EE, 0.35f), Ring = new(0x2F9FC8, 0.5f);

    /// <param name="pressed">From 0, out, to 1.</param>
    public static Vector3 PumpAt(float pressed) => new(Middle - Neck + 0.4f * pressed, Radius, 0);

    protected override Baking Baking => Baking.Toy with { Reach = 0.9f, Zenith = 0.2f };

    protected override void Draw(Pen pen)
    {
        var bottle = pen.At(new(Middle, Radius, 0), turn: Lying);
        bottle.In(Soap).Lathe(56, (0, 0), (Radius - 0.2f, 0), (Radius, 0.22f), (Radius, Shoulder - 0.3f), (Radius - 0.12f, Shoulder), (Radius - 0.5f, Shoulder + 0.35f), (0.75f, Shoulder + 0.55f));
        bottle.In(Label).Lathe(56, (Radius + 0.012f, 0.4f), (Radius + 0.012f, 3.7f));
        foreach (var end in new[] { 0.5f, 3.42f })
            bottle.In(Foam).Lathe(56, (Radius + 0.02f, end), (Radius + 0.02f, end + 0.18f));
        bottle.In(Ring).Lathe(36, (0.85f, Shoulder + 0.45f), (0.88f, Shoulder + 0.55f), (0.88f, Shoulder + 0.85f), (0.75f, Shoulder + 0.95f), (0, Shoulder + 0.95f));
        pen.At(new(Middle - 2.15f, Radius, 0), turn: new(Tilt, 0, 0)).At(0, 0, -Radius - 0.06f).In(Foam).Write("SOAP", height: 0.72f, stroke: 0.18f);
        var pump = pen.Piece("pump", at: PumpAt(0), turn: Lying).At(default, scale: 1.6f);
        pump.In(Pump).Rod(default, new(0, 0.5f, 0), 0.17f, segments: 14);
        pump.In(Pump).Lathe(32, (0, 0.4f), (0.42f, 0.4f), (0.5f, 0.5f), (0.48f, 0.72f), (0.36f, 0.8f), (0, 0.82f));
        pump.In(Pump).Taper(0.2f, 0.15f, 12, new(0, 0.58f, 0.2f), new(0, 0.6f, 0.9f), new(0, 0.56f, 1.35f), new(0, 0.42f, 1.55f));
        pump.In(Ring).Hoop(new(0, 0.41f, 1.57f), Vector3.Normalize(new(0, -1, 0.5f)), 0.2f, 0.06f, segments: 16);
    }
}
