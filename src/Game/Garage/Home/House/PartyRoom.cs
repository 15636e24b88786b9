namespace Game.Garage.Home.House;

/// <summary>Only the candles look out of the sheet over the birthday cake.</summary>
sealed class PartyRoom(float middle) : RoomModel(middle)
{
    static readonly uint[] Flags = [0xD9473C, 0xF0B53C, 0x3F8FD0, 0x56A958];

    protected override uint Wall => 0xF0CF8E;
    protected override uint Floor => 0xA66A4E;
    protected override uint Door => 0xC24D74;

    protected override void DrawWall(Pen pen)
    {
        Stripes(pen, 0xF7E0B2, count: 7);
        for (var i = 0; i < 9; i++)
        {
            var (x, y) = ((i - 4) * 0.215f, 1.94f - 0.14f * (1 - MathF.Pow((i - 4) / 4f, 2)));
            pen.In(new Paint(Flags[i % 4], 0, sway: 0.02f)).Convex(0, new(x - 0.08f, y, -0.05f), new(x + 0.08f, y, -0.05f), new(x, y - 0.17f, -0.05f), new(x - 0.08f, y, -0.04f), new(x + 0.08f, y, -0.04f), new(x, y - 0.17f, -0.04f));
        }
    }

    protected override void Furnish(Pen pen)
    {
        Cover(pen.At(0.36f, 0, 0.98f), 0.96f, 0.42f, 0.48f, top: 1);
        Cover(pen.At(0.36f, 0.4f, 0.98f), 0.5f, 0.24f, 0.36f);
        Cover(pen.At(0.36f, 0.62f, 0.98f), 0.3f, 0.16f, 0.24f);
        for (var i = 0; i < 3; i++)
        {
            var foot = new Vector3(0.29f + i * 0.07f, 0.77f, 0.95f + i % 2 * 0.04f);
            pen.In(Flags[i]).Rod(foot, foot + new Vector3(0, 0.12f, 0), 0.014f, segments: 6);
        }
        pen.In(0x3F8FD0, gloss: 0.5f).Ball(new(-0.2f, 0.1f, 0.78f), 0.1f, segments: 18);
    }
}
