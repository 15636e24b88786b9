using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>Floorboards with cardboard boxes on them.</summary>
sealed class AtticModel(BattleMap map) : ToyGround(map)
{
    const float Below = -0.35f;

    static readonly Color Floor = Color.Hex(0x8A6B4E), Wall = Color.Hex(0xB58E62), Edge = Color.Hex(0x6E5238);

    protected override void DrawFloor(Pen pen, int x, int z) => pen.In(new Paint(Floor * ((x + z) % 2 == 0 ? 1 : 0.94f), 0.2f)).Sheet(Cell, Cell);

    protected override void DrawThing(Pen pen, Thing thing) =>
        pen.In(new Paint(thing.IsEdge ? Edge : Wall, 0.2f)).Box(0, thing.Size.Y / 2, 0, thing.Size.X - 0.06f, thing.Size.Y, thing.Size.Z - 0.06f, 0.12f);

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(new Paint(Wall, 0.2f)));

    protected override void DrawRoom(Pen pen) => pen.At(0, Below, 0).Boards(Edge);
}
