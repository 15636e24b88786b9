namespace Game.Workshop.Online.Landmarks;

/// <summary>Its head looks forward; its back never quite leaves the water to the left: one sees that all of it is one.</summary>
sealed class MoatMonsterModel : Model
{
    public const string Neck = "neck";

    static readonly Paint Skin = new(0x9B5FC7, 0.45f), Belly = new(0xF3D27A, 0.35f), Spike = new(0xF29A38, 0.4f), White = new(0xFFFDF4, 0.5f), Dark = new(0x2A2233, 0.6f),
        Mouth = new(0x5A2B5E, 0.2f);

    /// <summary>From its neck to its tail, and how thick it is there, in metres.</summary>
    static readonly (Vector3 Place, float Thickness)[] Back =
    [
        (new(0, -0.2f, -0.35f), 0.66f), (new(-1, 0.25f, -0.2f), 0.66f), (new(-1.9f, 0.8f, 0), 0.62f), (new(-2.8f, 0.45f, 0), 0.54f), (new(-3.5f, 0.05f, 0), 0.42f), (new(-4.2f, 0.2f, 0), 0.3f),
        (new(-4.7f, 1, 0), 0.14f),
    ];

    protected override Baking Baking => Baking.Toy with { Reach = 1 };

    protected override void Draw(Pen pen)
    {
        pen.In(Skin).Bolster(18, [.. Back]);
        foreach (var (place, thickness) in Back[1..5])
            pen.At(place, turn: new(0, 0, -22 * (place.X + 2))).In(Spike).Lathe(4, (0.28f, thickness - 0.1f), (0.02f, thickness + 0.5f));
        pen.At(new(-4.8f, 1.1f, 0), turn: new(0, 0, 40)).In(Spike).Lathe(4, (0.02f, -0.1f), (0.42f, 0.25f), (0.02f, 0.75f));
        Head(pen.Piece(Neck));
    }

    static void Head(Pen pen)
    {
        pen.In(Skin).Bolster(18, (new(0, -0.9f, -0.35f), 0.62f), (new(0, 0.8f, -0.4f), 0.52f), (new(0, 2.2f, -0.1f), 0.46f), (new(0, 2.9f, 0.35f), 0.5f));
        for (var i = 0; i < 4; i++)
            pen.In(Belly).Blob(new(0, 0.3f + i * 0.5f, 0.02f + i * i * 0.035f), new(0.34f, 0.2f, 0.16f), 2, dents: 0);
        for (var i = 0; i < 5; i++)
            pen.At(new(0, 0.5f + i * 0.62f, -0.8f + i * i * 0.045f), turn: new(-70 + i * 12, 0, 0)).In(Spike).Lathe(4, (0.26f, -0.1f), (0.02f, 0.48f));
        pen.In(Skin).Blob(new(0, 3.05f, 0.75f), new(0.78f, 0.62f, 1.05f), 4, dents: 0);
        pen.In(Mouth).Blob(new(0, 2.82f, 1.12f), new(0.66f, 0.14f, 0.72f), 3, dents: 0);
        pen.In(Belly).Blob(new(0, 2.68f, 0.95f), new(0.66f, 0.26f, 0.86f), 3, dents: 0);
        pen.OnBothSides(static side =>
        {
            side.In(White).Ball(new(0.42f, 3.62f, 0.72f), 0.36f, segments: 20);
            side.In(Dark).Ball(new(0.44f, 3.66f, 0.92f), 0.22f, segments: 14);
            side.In(White).Ball(new(0.5f, 3.76f, 1.09f), 0.07f, segments: 8);
            side.In(Dark).Ball(new(0.26f, 3.28f, 1.66f), 0.07f, segments: 8);
            side.In(White).At(new(0.42f, 2.84f, 1.55f), turn: new(180, 0, 0)).Lathe(8, (0.11f, 0), (0.01f, 0.28f));
            side.At(new(0.62f, 3.5f, 0.2f), turn: new(0, 0, -38)).In(Spike).Lathe(10, (0.14f, 0), (0.1f, 0.4f), (0.2f, 0.55f), (0.02f, 0.72f));
        });
    }
}
