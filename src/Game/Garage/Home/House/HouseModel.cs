/*
 * Draws everything around the rooms, which DollsHouse puts into the same scene object at the same
 * origin. Heights build on each other: the table carries the foot, the foot the rooms, and the
 * roof starts at RoomModel.Height. DollsHouse gives all its views the evening colour and lets none
 * cast a shadow.
 */
namespace Game.Garage.Home.House;

/// <summary>Roof and foot of the doll's house, on a table before the wall of the playroom. The origin is that of the rooms, in the middle.</summary>
sealed class HouseModel : Model
{
    /// <summary>Metres.</summary>
    const float Length = 8 * RoomModel.Width, Foot = 0.4f, Table = -0.46f, Eaves = 0.3f, Ridge = 1.15f, RoofHeight = 0.98f, RoomAround = 36;

    static readonly uint[] Tiles = [0xA8473C, 0xB6553F, 0x9C3F3B];

    protected override Baking Baking => Baking.Toy with { Zenith = 0, Reach = 1.2f, IsOnGround = false };

    protected override void Draw(Pen pen)
    {
        // Reaches from -0.06 down to -0.46, which is Table; whoever changes Foot must change Table
        // too.
        pen.In(0x3E6D78).Box(0, -Foot / 2 - 0.06f, RoomModel.Depth / 2, Length + 0.3f, Foot, RoomModel.Depth + 0.7f, 0.04f);
        pen.In(0xF1E4C8).Box(0, -0.085f, RoomModel.Depth / 2, Length + 0.36f, 0.06f, RoomModel.Depth + 0.76f, 0.015f);
        DrawRoof(pen.At(0, RoomModel.Height, -Eaves));
        // The chimneys start 0.55 above the rooms, where the slope still hides their lower ends.
        foreach (var x in new[] { -5.05f, 3.05f })
        {
            pen.In(0xB96850).Box(x, RoomModel.Height + 1, 0.75f, 0.46f, 0.9f, 0.46f, 0.03f);
            pen.In(0xF1E4C8).Box(x, RoomModel.Height + 1.47f, 0.75f, 0.56f, 0.09f, 0.56f, 0.02f);
        }
        DrawPlayroom(pen.Piece("playroom", at: new(0, Table, 0)));
    }

    static void DrawRoof(Pen pen)
    {
        const int Rows = 5;
        var slope = float.RadiansToDegrees(MathF.Atan2(RoofHeight, Ridge));
        var width = 0.4f;
        pen.In(0xF1E4C8).Box(0, 0.02f, 0.04f, Length + 0.4f, 0.09f, 0.12f, 0.02f);
        for (var row = 0; row < Rows; row++)
            for (var x = -Length / 2 - 0.2f + row % 2 * width / 2; x < Length / 2 + 0.2f; x += width)
            {
                var part = (row + 0.5f) / Rows;
                // Five degrees flatter than the slope of about 40, so the front edge of each tile
                // lies over the row below. Rows are about 0.3 apart along the slope and tiles 0.36
                // deep. With 2.99 even a pick of 1 stays at the last index, 2.
                pen.At(new(x + width / 2, 0.07f + part * RoofHeight, part * Ridge), turn: new(-slope + 5, 0, 0))
                    .In(new Paint(Color.Hex(Tiles[(int)(Noise.Pick(row, (int)(x * 10)) * 2.99f)]), 0.1f)).Box(0, 0, 0, width - 0.02f, 0.06f, 0.36f, 0.01f);
            }
        pen.In(0xF1E4C8).Rod(new(-Length / 2 - 0.25f, RoofHeight + 0.09f, Ridge), new(Length / 2 + 0.25f, RoofHeight + 0.09f, Ridge), 0.07f);
    }

    static void DrawPlayroom(Pen pen)
    {
        // The tops of the planks lie at y = 0 of this piece, where the foot stands; steps of 1.6
        // leave joints of 0.02.
        for (var i = 0; i < 12; i++)
            pen.In(new Paint(Color.Hex(0x8A5B3A) * (0.92f + 0.14f * Noise.Pick(i, 3)), 0.08f)).Box(0, -0.1f, i * 1.6f - 15, RoomAround, 0.2f, 1.58f, 0.02f);
        pen.In(new Paint(0x44548F, 0)).Box(0, 5, 4.4f, RoomAround, 14, 0.2f, 0);
        for (var x = -RoomAround / 2; x < RoomAround / 2; x += 1.2f)
            pen.In(new Paint(0x4C5E9E, 0)).Box(x, 5, 4.28f, 0.5f, 14, 0.02f, 0);
    }
}
