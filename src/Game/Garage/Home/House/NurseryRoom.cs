/*
 * Draws the nursery: rug, chest and king stay still, and the bear is a piece named sleeper that
 * DollsRoom stretches as if it breathed. The bear's place must fit the chest, which is drawn in
 * another method.
 */
namespace Game.Garage.Home.House;

/// <summary>A bear looks out of its chest, beside a king on his discs.</summary>
sealed class NurseryRoom(float middle) : RoomModel(middle)
{
    static readonly uint[] Discs = [0x5E9C6E, 0xD9A23E, 0xC9584A, 0x4F9C93];

    protected override uint Wall => 0xE9B39B;
    protected override uint Floor => 0xB98352;
    protected override uint Door => 0x5E8C96;

    protected override void DrawWall(Pen pen) => Stripes(pen, 0xF3D3BC);

    protected override void Furnish(Pen pen)
    {
        pen.In(new Paint(0x7F9E86, 0)).Disc(new(0.05f, 0, 0.55f), Vector3.UnitY, 0.5f, 0.012f, segments: 36);
        pen.In(new Paint(0xEFE0C2, 0)).Disc(new(0.05f, 0.01f, 0.55f), Vector3.UnitY, 0.32f, 0.008f, segments: 30);
        pen.In(0xC98F58).Box(0.6f, 0.18f, 1, 0.62f, 0.36f, 0.36f, 0.02f);
        // The band is 0.02 deeper than the chest and so stands out by 0.01 in front and behind.
        pen.In(0x5E8C96).Box(0.6f, 0.2f, 1, 0.08f, 0.38f, 0.38f, 0.01f);
        // Steps of 0.1 with discs of 0.095 leave a fine joint, and every second one is shifted by
        // 0.015. The head above begins at 0.5 - 0.1 = 0.4, one step over the last disc.
        for (var i = 0; i < 4; i++)
            pen.In(Discs[i], gloss: 0.3f).Disc(new(0.02f + i % 2 * 0.015f, i * 0.1f, 1), Vector3.UnitY, 0.16f, 0.095f, segments: 22);
        pen.In(0xF1E4C8).Ball(new(0.03f, 0.5f, 1), 0.1f);
        pen.At(0.03f, 0.57f, 1).In(0xF0B53C, gloss: 0.6f).Lathe(5, (0.06f, 0), (0.1f, 0.09f), (0, 0.03f));
    }

    protected override void DrawLiving(Pen pen)
    {
        // The bear's underside, at 0.33, is inside the chest, which ends at 0.36. A breath moves
        // it by only 0.012, so it stays hidden.
        var bear = pen.Piece("sleeper", At(new(0.66f, 0.5f, 0.96f)));
        bear.In(new Paint(0xA97848, 0)).Ball(default, 0.17f, segments: 18);
        bear.In(new Paint(0xE4C79C, 0)).Ball(new(0, -0.04f, -0.13f), 0.07f);
        bear.In(0x2A2420, gloss: 0.7f).Ball(new(0, -0.01f, -0.195f), 0.025f, segments: 8);
        foreach (var side in new[] { -1, 1 })
        {
            bear.In(new Paint(0xA97848, 0)).Ball(new(side * 0.13f, 0.13f, 0), 0.065f);
            bear.In(0x2A2420, gloss: 0.7f).Ball(new(side * 0.065f, 0.04f, -0.15f), 0.024f, segments: 8);
        }
    }
}
