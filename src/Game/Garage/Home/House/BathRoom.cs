namespace Game.Garage.Home.House;

/// <summary>On a covered tub waits a duck.</summary>
sealed class BathRoom(float middle) : RoomModel(middle)
{
    protected override uint Wall => 0x9BD5DA;
    protected override uint Floor => 0xD7E6E6;
    protected override uint Door => 0xF0F0EA;

    protected override void DrawWall(Pen pen)
    {
        for (var i = 1; i < 8; i++)
        {
            pen.In(0xE9F7F5).Box(i * 0.25f - 1, Height / 2, -0.003f, 0.014f, Height, 0.006f, 0);
            pen.In(0xE9F7F5).Box(0, i * 0.25f, -0.003f, Width, 0.014f, 0.006f, 0);
        }
        pen.In(0xC8D2D6, gloss: 0.7f).Disc(new(-0.62f, 1.56f, -0.01f), -Vector3.UnitZ, 0.17f, 0.025f, segments: 24); // a mirror
    }

    protected override void Furnish(Pen pen)
    {
        Cover(pen.At(0.36f, 0, 0.96f), 1.02f, 0.46f, 0.48f, top: 1);
        var duck = pen.At(0.16f, 0.46f, 0.9f);
        duck.In(0xFFD23F, gloss: 0.4f).Blob(new(0, 0.07f, 0), new(0.12f, 0.08f, 0.08f), dents: 0);
        duck.In(0xFFD23F, gloss: 0.4f).Ball(new(-0.07f, 0.17f, 0), 0.062f);
        duck.In(0xF2802E).Box(-0.145f, 0.165f, 0, 0.06f, 0.022f, 0.05f, 0.01f);
        duck.In(0x2A2420, gloss: 0.7f).Ball(new(-0.1f, 0.19f, -0.045f), 0.014f, segments: 8);
    }
}
