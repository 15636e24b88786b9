namespace Game.Garage.Home.House;

/// <summary>Tools hang over a workbench with a vice, on which a cog turns and a parcel waits.</summary>
sealed class WorkshopRoom(float middle) : RoomModel(middle)
{
    /// <summary>Metres: how high the workbench is.</summary>
    const float Top = 0.53f;

    static readonly Paint Steel = new(0x8C96A3, 0.5f), Brass = new(0xE0A63E, 0.5f);

    protected override uint Wall => 0xCDA269;
    protected override uint Floor => 0x8F8D8A;
    protected override uint Door => 0x596A7E;

    protected override void DrawWall(Pen pen)
    {
        Stripes(pen, 0xBE9159, count: 6);
        foreach (var x in new[] { -0.82f, -0.62f, -0.44f })
            pen.In(0x7A4E2E).Rod(new(x, 1.32f, -0.04f), new(x, 1.62f, -0.04f), 0.022f, segments: 8);
        pen.In(Steel).Box(-0.82f, 1.66f, -0.05f, 0.17f, 0.08f, 0.07f, 0.01f);
        pen.In(Steel).Hoop(new(-0.62f, 1.68f, -0.05f), Vector3.UnitZ, 0.055f, 0.022f, segments: 14);
        pen.In(Steel).Box(-0.44f, 1.7f, -0.05f, 0.04f, 0.16f, 0.03f, 0.01f);
    }

    protected override void Furnish(Pen pen)
    {
        pen.In(0xC08A50).Box(0.36f, Top - 0.035f, 0.98f, 1.04f, 0.07f, 0.48f, 0.015f);
        foreach (var (x, z) in new[] { (-0.08f, 0.82f), (0.8f, 0.82f), (-0.08f, 1.14f), (0.8f, 1.14f) })
            pen.In(0x8F5F36).Box(x, (Top - 0.07f) / 2, z, 0.08f, Top - 0.07f, 0.08f, 0.01f);
        pen.In(0x8F5F36).Box(0.36f, 0.16f, 1, 0.9f, 0.04f, 0.3f, 0.01f);
        DrawVice(pen.At(0.72f, Top, 0.9f));
        pen.In(0xD9B07A).Box(0.4f, Top + 0.07f, 1.02f, 0.17f, 0.14f, 0.14f, 0.01f);
        pen.In(0xC9473C).Box(0.4f, Top + 0.07f, 1.02f, 0.03f, 0.145f, 0.145f, 0.005f);
        pen.In(Brass).Hoop(new(-0.2f, 0.13f, 0.74f), new Vector3(0.3f, 0.2f, -1).Normalised(), 0.1f, 0.035f);
    }

    /// <summary>The cog.</summary>
    protected override void DrawLiving(Pen pen)
    {
        pen = pen.Piece("spinner", At(new(0.1f, Top + 0.01f, 0.94f)));
        pen.In(Brass).Disc(default, Vector3.UnitY, 0.12f, 0.05f, segments: 24);
        for (var tooth = 0; tooth < 8; tooth++)
            pen.At(default, turn: new(0, tooth * 45, 0)).In(Brass).Box(0, 0.025f, 0.135f, 0.05f, 0.05f, 0.06f, 0.006f);
        pen.In(Steel).Rod(default, new(0, 0.1f, 0), 0.025f, segments: 10);
    }

    static void DrawVice(Pen pen)
    {
        Paint iron = new(0x4B7FA8, 0.3f);
        pen.In(iron).Box(0, 0.04f, 0, 0.12f, 0.08f, 0.2f, 0.015f);
        foreach (var z in new[] { -0.06f, 0.07f })
            pen.In(iron).Box(0, 0.13f, z, 0.17f, 0.12f, 0.05f, 0.012f);
        pen.In(Steel).Rod(new(0, 0.08f, -0.06f), new(0, 0.08f, -0.19f), 0.016f, segments: 8);
        pen.In(Steel).Rod(new(-0.08f, 0.08f, -0.18f), new(0.08f, 0.08f, -0.18f), 0.011f, segments: 8);
    }
}
