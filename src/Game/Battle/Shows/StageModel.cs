using Game.Battlefield.Scenery;

namespace Game.Battle.Shows;

/// <summary>A toy theatre: planks, a red curtain at the back, and footlights.</summary>
sealed class StageModel(BattleMap map) : ToyGround(map)
{
    static readonly Paint Light = new(0xD9AE74, 0.12f), Dark = new(0xC99B62, 0.12f), Velvet = new(0xA8323A, 0.05f), Fold = new(0x842630, 0.05f), Gold = new(0xE3B65E, 0.4f), Lamp = new(0xFFF0C0, 0.3f), Tin = new(0x5FA9C4, 0.3f);

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        if (IsWater(x, z))
        {
            DrawPool(pen.In(Tin), x, z);
            return;
        }
        const int Planks = 3;
        for (var i = 0; i < Planks; i++)
            pen.In((z * Planks + i + x / 4) % 2 == 0 ? Light : Dark).Box(0, -0.05f, (i + 0.5f) * Cell / Planks - Cell / 2, Cell, 0.1f, Cell / Planks - 0.04f, 0.01f);
    }

    protected override void DrawThing(Pen pen, Thing thing) => pen.In(Gold).Box(0, thing.Size.Y / 2, 0, thing.Size.X, thing.Size.Y, thing.Size.Z, 0.1f);

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(Light));

    protected override void DrawRoom(Pen pen)
    {
        const float High = 7, Pleat = 0.9f;
        var (width, depth) = (Map.Size.X, Map.Size.Y);
        var foot = pen.In(Dark);
        foot.Box(0, -Map.WaterDepth - 0.3f, 0, width + 1, 0.3f, depth + 1, 0.05f);
        foreach (var side in new[] { -1, 1 })
        {
            foot.Box(side * (width / 2 + 0.3f), -0.6f, 0, 0.6f, 1, depth + 1.2f, 0.1f);
            foot.Box(0, -0.6f, side * (depth / 2 + 0.3f), width + 1.2f, 1, 0.6f, 0.1f);
        }
        for (var x = -width / 2; x <= width / 2; x += Pleat)
            pen.In((int)MathF.Round(x / Pleat) % 2 == 0 ? Velvet : Fold).Rod(new(x, 0, depth / 2 + 0.6f), new(x, High, depth / 2 + 0.6f), Pleat * 0.62f);
        pen.In(Gold).Box(0, High, depth / 2 + 0.4f, width + 2, 0.5f, 1.6f, 0.15f);
        foreach (var side in new[] { -1, 1 })
            for (var z = depth / 2; z > depth / 2 - 7; z -= Pleat)
                pen.In((int)MathF.Round(z / Pleat) % 2 == 0 ? Velvet : Fold).Rod(new(side * (width / 2 + 0.7f), 0, z), new(side * (width / 2 + 0.7f), High, z), Pleat * 0.62f);
        for (var x = -width / 2 + 1.5f; x < width / 2; x += 3)
            pen.In(Lamp).Ball(new(x, 0.15f, -depth / 2 - 0.2f), 0.35f);
    }

    bool IsWater(int x, int z) => Map[x, z].Surface == Stuff.Water;

    /// <summary>A tray that is let into the stage.</summary>
    void DrawPool(Pen pen, int x, int z)
    {
        var depth = Map.WaterDepth;
        pen.Box(0, -depth - 0.05f, 0, Cell, 0.1f, Cell);
        foreach (var side in new[] { -1, 1 })
        {
            if (!IsWater(x + side, z))
                pen.Box(side * Cell / 2, -depth / 2, 0, 0.12f, depth + 0.1f, Cell + 0.12f, 0.03f);
            if (!IsWater(x, z + side))
                pen.Box(0, -depth / 2, side * Cell / 2, Cell + 0.12f, depth + 0.1f, 0.12f, 0.03f);
        }
    }
}
