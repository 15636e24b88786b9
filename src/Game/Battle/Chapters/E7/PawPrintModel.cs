namespace Game.Battle.Chapters.E7;

/// <summary>A mouse as large as a tank has gone here, away from where one looks. Its paw has sunk into the cheese.</summary>
sealed class PawPrintModel : Model
{
    static readonly Paint Pressed = new(0x8A5A4A, 0.05f);

    /// <summary>The ball and the toes: x, z and radius, in metres.</summary>
    static readonly Vector3[] Parts = [new(0, 0.3f, 0.95f), new(-1.05f, -0.65f, 0.4f), new(-0.4f, -1.2f, 0.44f), new(0.4f, -1.2f, 0.44f), new(1.05f, -0.65f, 0.4f)];

    protected override Baking Baking => Baking.Toy with { Darkest = 1, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        foreach (var part in Parts)
            pen.In(Pressed).Disc(new(part.X, 0.022f, part.Y), Vector3.UnitY, part.Z, 0.006f, segments: 24);
    }
}
