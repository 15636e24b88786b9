namespace Game.Garage.Home.House;

/// <summary>Tools hang over a covered workbench.</summary>
sealed class WorkshopRoom(float middle) : RoomModel(middle)
{
    protected override uint Wall => 0xCDA269;
    protected override uint Floor => 0x8F8D8A;
    protected override uint Door => 0x596A7E;

    protected override void DrawWall(Pen pen)
    {
        Stripes(pen, 0xBE9159, count: 6);
        foreach (var x in new[] { -0.82f, -0.62f, -0.44f })
            pen.In(0x7A4E2E).Rod(new(x, 1.32f, -0.04f), new(x, 1.62f, -0.04f), 0.022f, segments: 8);
        pen.In(0x8C96A3, gloss: 0.5f).Box(-0.82f, 1.66f, -0.05f, 0.17f, 0.08f, 0.07f, 0.01f);
        pen.In(0x8C96A3, gloss: 0.5f).Hoop(new(-0.62f, 1.68f, -0.05f), Vector3.UnitZ, 0.055f, 0.022f, segments: 14);
        pen.In(0x8C96A3, gloss: 0.5f).Box(-0.44f, 1.7f, -0.05f, 0.04f, 0.16f, 0.03f, 0.01f);
    }

    protected override void Furnish(Pen pen)
    {
        Cover(pen.At(0.36f, 0, 0.98f), 0.98f, 0.56f, 0.46f);
        Cover(pen.At(0.62f, 0.5f, 0.98f), 0.26f, 0.26f, 0.24f, top: 0.7f); // a vice
        pen.In(0xE0A63E, gloss: 0.5f).Hoop(new(-0.2f, 0.13f, 0.74f), new Vector3(0.3f, 0.2f, -1).Normalised(), 0.1f, 0.035f);
    }
}
