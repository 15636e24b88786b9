using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>The attic with a dance floor from wall to wall.</summary>
sealed class BallroomModel(BattleMap map) : AtticModel(map, boards: 0x7440BC)
{
    static readonly Paint Light = new(0x9458D6, 0.08f), Dark = new(0x7C48C6, 0.08f), Frame = new(0xA474E4, 0.05f, glow: 0.05f);

    protected override Paint Card => new(0x5A48B8, 0.02f);

    protected override (Color, float) LightAt(Vector3 place) => default; // no moon: the ball shines

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        const float Joint = 0.08f;
        pen.At(0, -0.02f, 0).In(Frame).Sheet(Cell, Cell, Cell);
        pen.In((x + z) % 2 == 0 ? Light : Dark).Sheet(Cell - Joint, Cell - Joint, 0.75f);
    }
}
