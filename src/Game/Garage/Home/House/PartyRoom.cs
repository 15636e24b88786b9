/*
 * Draws the party room around a table whose place and height are constants, so cloth, strings and
 * cake follow when it is moved. The cake is a piece named spinner, which DollsRoom turns; table
 * and balloons are drawn in Furnish and stand still. Pennants, hem and candles take their colours
 * in turn from Flags.
 */
namespace Game.Garage.Home.House;

/// <summary>Between balloons and presents turns the birthday cake, with all its candles.</summary>
sealed class PartyRoom(float middle) : RoomModel(middle)
{
    /// <summary>Metres: the middle of the table, and how high it is.</summary>
    const float TableX = 0.36f, TableZ = 0.98f, Table = 0.42f;

    static readonly uint[] Flags = [0xD9473C, 0xF0B53C, 0x3F8FD0, 0x56A958];

    protected override uint Wall => 0xF0CF8E;
    protected override uint Floor => 0xA66A4E;
    protected override uint Door => 0xC24D74;

    protected override void DrawWall(Pen pen)
    {
        Stripes(pen, 0xF7E0B2, count: 7);
        for (var i = 0; i < 9; i++)
        {
            // The string sags as a parabola: 1.94 at both ends, 1.835 at i = 2, and 1.8 in the
            // middle. The 4f keeps the division from dropping its fraction.
            var (x, y) = ((i - 4) * 0.215f, 1.94f - 0.14f * (1 - MathF.Pow((i - 4) / 4f, 2)));
            pen.In(new Paint(Flags[i % 4], 0, sway: 0.02f)).Convex(0, new(x - 0.08f, y, -0.05f), new(x + 0.08f, y, -0.05f), new(x, y - 0.17f, -0.05f),
                new(x - 0.08f, y, -0.04f), new(x + 0.08f, y, -0.04f), new(x, y - 0.17f, -0.04f));
        }
    }

    protected override void Furnish(Pen pen)
    {
        pen.In(0xB57A46).Box(TableX, Table / 2, TableZ, 0.3f, Table, 0.2f, 0.01f);
        // The top of the cloth is at 0.43, 0.01 above Table, and there the cake stands.
        pen.In(Linen).Box(TableX, Table - 0.08f, TableZ, 0.98f, 0.18f, 0.46f, 0.02f);
        // The discs hang 0.03 below the cloth, whose lower edge is at 0.25, and so make it
        // scalloped.
        for (var i = 0; i < 7; i++) // the hem of the cloth
            pen.In(new Paint(Flags[i % 4], 0)).Disc(new(TableX + (i - 3) * 0.14f, Table - 0.15f, TableZ - 0.225f), -Vector3.UnitZ, 0.05f, 0.012f, segments: 12);
        pen.In(0x3F8FD0, gloss: 0.5f).Ball(new(-0.2f, 0.1f, 0.78f), 0.1f, segments: 18);
        pen.In(0x56A958).Box(0.84f, 0.1f, 0.7f, 0.2f, 0.2f, 0.2f, 0.015f);
        pen.In(0xF0B53C).Box(0.84f, 0.1f, 0.7f, 0.04f, 0.206f, 0.206f, 0.005f);
        foreach (var (x, y, color) in new[] { (0.86f, 1.3f, 0xD9473Cu), (0.72f, 1.5f, 0x3F8FD0u), (-0.16f, 1.42f, 0xF0B53Cu) })
        {
            // The strings draw together towards the table: from x = 0.86 the foot comes to 0.71,
            // well inside the cloth, which ends at 0.85.
            pen.In(Linen).Rod(new(x, y - 0.13f, 1.16f), new(TableX + (x - TableX) * 0.7f, Table, 1.14f), 0.005f, segments: 4);
            pen.In(color, gloss: 0.5f).Blob(new(x, y, 1.16f), new(0.1f, 0.125f, 0.1f), dents: 0);
        }
    }

    /// <summary>The cake.</summary>
    protected override void DrawLiving(Pen pen)
    {
        // The origin is on the axis of the cake, so it turns without wandering across the table.
        pen = pen.Piece("spinner", At(new(TableX, Table + 0.01f, TableZ)));
        pen.In(0xF1E4C8, gloss: 0.5f).Disc(default, Vector3.UnitY, 0.23f, 0.02f, segments: 30);
        pen.At(0, 0.02f, 0).In(0xF4A7B5).Lathe(30, (0.19f, 0), (0.19f, 0.12f), (0, 0.12f));
        pen.At(0, 0.14f, 0).In(0xFFF3DC).Lathe(26, (0.13f, 0), (0.13f, 0.1f), (0, 0.1f));
        for (var i = 0; i < 10; i++)
        {
            // Ten dabs of cream, 36 degrees apart, on the ledge between the tiers, whose radii are
            // 0.13 and 0.19.
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 10);
            pen.In(0xFFF3DC).Ball(new(0.17f * cosine, 0.145f, 0.17f * sine), 0.028f, segments: 8);
            // Only even steps go on to get a candle, which makes five.
            if (i % 2 == 1)
                continue;
            var foot = new Vector3(0.085f * cosine, 0.24f, 0.085f * sine);
            // Halving i comes first, since even numbers alone would reach only the first and third
            // colour; so the candles take 0, 1, 2, 3 and 0.
            pen.In(Flags[i / 2 % 4]).Rod(foot, foot + new Vector3(0, 0.1f, 0), 0.012f, segments: 6);
            pen.In(new Paint(0xFFD36A, glow: 1)).Ball(foot + new Vector3(0, 0.12f, 0), 0.016f, segments: 6);
        }
    }
}
