using Game.Battlefield.Scenery;

namespace Game.Garage.Home.House;

/// <summary>Stars on the wall, and under its sheet a moon of cheese.</summary>
sealed class MoonRoom(float middle) : RoomModel(middle)
{
    protected override uint Wall => 0x3B3F86;
    protected override uint Floor => 0x6C6F95;
    protected override uint Door => 0xD9A23E;

    protected override void DrawWall(Pen pen)
    {
        foreach (var (x, y, size) in new[] { (-0.8f, 1.44f, 0.09f), (-0.45f, 1.74f, 0.12f), (-0.2f, 1.3f, 0.06f), (0.3f, 1.84f, 0.08f), (0.8f, 1.82f, 0.1f), (-0.2f, 0.5f, 0.07f), (0.9f, 0.86f, 0.06f) })
            pen.At(new(x, y, -0.012f), turn: new(-90, 0, 0)).In(new Paint(0xFFE48A, glow: 0.3f)).Star(size);
    }

    protected override void Furnish(Pen pen)
    {
        Cover(pen.At(0.42f, 0, 0.96f), 0.78f, 0.8f, 0.52f, top: 0.62f);
        Paint cheese = new(0xF6C544, 0.1f), hole = new(0xC98F2A, 0.05f);
        pen.At(-0.12f, 0, 0.8f).In(cheese).Convex(0.012f, new(-0.12f, 0, 0), new(0.14f, 0, -0.06f), new(0.1f, 0, 0.14f), new(-0.12f, 0.16f, 0), new(0.14f, 0.16f, -0.06f), new(0.1f, 0.16f, 0.14f));
        foreach (var (x, y) in new[] { (-0.14f, 0.1f), (-0.06f, 0.05f) })
            pen.In(hole).Ball(new(x, y, 0.772f), 0.026f, segments: 8);
    }
}
