/*
 * Draws the bathroom around one tub, whose place and water level are constants shared by Furnish
 * and DrawLiving, so tub, water, foam and duck move together. The duck is a piece named sleeper,
 * which DollsRoom stretches in height while the lamp is lit. The rest stays still.
 */
namespace Game.Garage.Home.House;

/// <summary>In a full tub swims a duck.</summary>
sealed class BathRoom(float middle) : RoomModel(middle)
{
    /// <summary>Metres: the middle of the tub, and how high the water stands.</summary>
    const float TubX = 0.36f, TubZ = 0.96f, Water = 0.4f;

    static readonly Paint Enamel = new(0xF7F9F8, 0.5f), Brass = new(0xE0B04C, 0.6f), Glass = new(0x79B8E8, 0.7f), Gleam = new(0xF4FCFF, glow: 0.7f);

    protected override uint Wall => 0x66BDCB;
    protected override uint Floor => 0xD7E6E6;
    protected override uint Door => 0xEE8F7E;

    protected override void DrawWall(Pen pen)
    {
        // Joints at every 0.25, from -0.75 to 0.75 across and from 0.25 to 1.75 upwards; the edges
        // of the wall get none.
        for (var i = 1; i < 8; i++)
        {
            pen.In(0xE9F7F5).Box(i * 0.25f - 1, Height / 2, -0.003f, 0.014f, Height, 0.006f, 0);
            pen.In(0xE9F7F5).Box(0, i * 0.25f, -0.003f, Width, 0.014f, 0.006f, 0);
        }
        DrawMirror(pen.At(-0.62f, 1.56f, -0.02f));
    }

    /// <summary>Light lies across it.</summary>
    static void DrawMirror(Pen pen)
    {
        pen.In(Glass).Disc(default, -Vector3.UnitZ, 0.2f, 0.01f, segments: 28);
        // The hoop is slightly wider than the glass, 0.205 against 0.2, and so covers its edge.
        pen.In(Brass).Hoop(new(0, 0, -0.01f), Vector3.UnitZ, 0.205f, 0.03f, segments: 28);
        var across = pen.At(default, turn: new(0, 0, -40));
        // The furthest corner, at 0.085 and 0.15, lies 0.172 from the middle, so the gleams stay
        // within the glass.
        foreach (var (x, width, height) in new[] { (-0.05f, 0.07f, 0.3f), (0.05f, 0.03f, 0.31f) })
            across.In(Gleam).Box(x, 0, -0.014f, width, height, 0.008f, 0);
    }

    protected override void Furnish(Pen pen)
    {
        const float Long = 1.04f, Deep = 0.5f, Rim = 0.07f;
        var tub = pen.At(TubX, 0, TubZ);
        foreach (var side in new[] { -1, 1 })
        {
            // Taking off Rim before halving keeps the outer faces at Deep / 2 and Long / 2: 0.215
            // + 0.035 = 0.25.
            tub.In(Enamel).Box(0, 0.25f, side * (Deep - Rim) / 2, Long, 0.38f, Rim, 0.03f);
            tub.In(Enamel).Box(side * (Long - Rim) / 2, 0.25f, 0, Rim, 0.38f, Deep, 0.03f);
            foreach (var end in new[] { -1, 1 })
                tub.In(Brass).Ball(new(side * 0.4f, 0.04f, end * 0.17f), 0.05f, segments: 10);
        }
        // The surface lies at Water, 0.04 below the rim at 0.44. The sides reach half a Rim into
        // the walls, so no gap shows around the water.
        tub.In(0x6FCBD8, gloss: 0.6f).Box(0, Water - 0.1f, 0, Long - Rim, 0.2f, Deep - Rim, 0);
        foreach (var (x, z, size) in new[] { (0.3f, -0.08f, 0.07f), (0.38f, 0.02f, 0.06f), (0.22f, -0.12f, 0.045f), (0.32f, 0.1f, 0.05f), (0.16f, 0.12f, 0.035f) })
            tub.In(new Paint(0xFFFFFF, 0.1f)).Ball(new(x, Water + size * 0.3f, z), size, segments: 10);
        tub.In(Brass).Tube(0.022f, new(0.42f, 0.42f, 0.2f), new(0.42f, 0.6f, 0.2f), new(0.38f, 0.66f, 0.14f), new(0.34f, 0.6f, 0.06f));
        pen.In(0xD9687A).Box(-0.14f, 0.012f, 0.62f, 0.44f, 0.024f, 0.26f, 0.01f);
    }

    /// <summary>The duck.</summary>
    protected override void DrawLiving(Pen pen)
    {
        // The origin lies 0.02 under the water, and stretching starts from there: the head rises
        // and sinks while the waterline hardly moves.
        pen = pen.Piece("sleeper", At(new(TubX - 0.2f, Water - 0.02f, TubZ - 0.04f)));
        Paint yellow = new(0xFFD23F, 0.4f);
        pen.In(yellow).Blob(new(0, 0.07f, 0), new(0.12f, 0.08f, 0.08f), dents: 0);
        pen.In(yellow).Ball(new(-0.07f, 0.17f, 0), 0.062f);
        pen.In(0xF2802E).Box(-0.145f, 0.165f, 0, 0.06f, 0.022f, 0.05f, 0.01f);
        pen.In(0x2A2420, gloss: 0.7f).Ball(new(-0.1f, 0.19f, -0.045f), 0.014f, segments: 8);
    }
}
