namespace Game.Battle.Chapters.E7;

/// <summary>Somebody expects a mouse. It lies so flat that tanks drive over it.</summary>
sealed class MousetrapModel : Model
{
    /// <summary>Metres.</summary>
    const float Long = 6.6f, Wide = 4, Thick = 0.12f;

    static readonly Paint Wood = new(0xC98E58, 0.08f), Light = new(0xE2B27A, 0.08f), Brass = new(0xC9CED4, 0.5f), Cheese = new(0xF6C84A, 0.15f), Hole = new(0xB87828, 0.05f), Teal = new(0x2F7F86, 0.1f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        pen.In(Wood).Box(0, Thick / 2, 0, Long, Thick, Wide, 0.03f);
        pen.In(Light).Box(0, Thick, 0, Long - 0.5f, 0.01f, Wide - 0.5f, 0);
        pen.In(Teal).Box(1.95f, Thick + 0.01f, 0, 1.9f, 0.01f, 2.2f, 0); // on which the bait lies
        pen.In(Cheese).Plate([new(1.3f, -0.75f), new(2.8f, -0.55f), new(1.5f, 0.85f)], Thick, Thick + 0.3f, 0.05f);
        foreach (var (x, z, radius) in new[] { (1.65f, -0.3f, 0.2f), (2.2f, -0.4f, 0.14f), (1.65f, 0.3f, 0.14f) })
            pen.In(Hole).Disc(new(x, Thick + 0.3f, z), Vector3.UnitY, radius, 0.01f, segments: 16);
        var (near, far) = (new Vector3(-2.7f, Thick + 0.1f, -1.5f), new Vector3(-2.7f, Thick + 0.1f, 1.5f));
        pen.In(Brass).Tube(0.1f, new(0, near.Y, near.Z), near, far, new(0, far.Y, far.Z)); // what snaps over
        pen.In(Brass).Rod(new(0, near.Y, -1.8f), new(0, far.Y, 1.8f), 0.1f, segments: 8);
        for (var z = -1.4f; z < 1.5f; z += 0.28f)
            if (MathF.Abs(z) > 0.5f)
                pen.In(Brass).Box(0, near.Y, z, 0.5f, 0.3f, 0.14f, 0);
    }
}
