using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;
using static Engine.Animation.Ease;

namespace Game.Battle.Arenas.WindowBox;

/// <summary>Soil in a box of clay, with corks and labels stuck into it. On the sill stands the watering can.</summary>
sealed class WindowBoxModel(BattleMap map) : ToyGround(map)
{
    static readonly Color Soil = Color.Hex(0xA27C56), Crumbs = Color.Hex(0xB99068), Moss = Color.Hex(0xA3B062), Clay = Color.Hex(0xC27A56);
    static readonly Paint Cork = new(0xC49A6C, 0), Label = new(0xEFE6D0, 0.1f), Ink = new(0x4F6B3E, 0);

    protected override int LongestOf(Stuff stuff) => 6;

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        var corner = new Vector3(x, 0, z) * Cell;
        pen.In(new Paint(Soil, 0)).Shaded((place, soil) =>
        {
            var at = place + corner;
            var color = Color.Lerp(soil, Crumbs, Between(0.35f, 0.7f, Noise.Smooth(at * 0.3f)));
            return Color.Lerp(color, Moss, 0.85f * Between(0.5f, 0.6f, Noise.Smooth(at * 0.16f + new Vector3(9))));
        }).Sheet(Cell, Cell, 0.375f);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        var size = thing.Size;
        if (thing.IsEdge)
            pen.In(new Paint(Clay * (0.95f + 0.06f * Noise.Pick(thing.Seed)), 0.04f)).Cushion(size, 0.25f);
        else if (size.Y < Block)
            pen.At(new(0, size.Y / 2, 0), turn: new(0, 0, 90)).In(Cork).Box(default, new(size.Y, size.X - 0.1f, size.Z - 0.1f), 0.25f);
        else
        {
            pen.In(Cork).Cushion(size - new Vector3(0.1f, 0, 0.1f), 0.3f);
            pen.In(Label).Box(0, size.Y + 0.02f, 0, size.X - 1, 0.06f, size.Z - 1.2f, 0.02f);
            for (var i = 0; i < 3; i++)
                pen.In(Ink).Box(-0.2f * i, size.Y + 0.055f, 0.5f - 0.5f * i, size.X - 2 - 0.6f * i, 0.01f, 0.14f, 0);
        }
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(Cork));

    protected override void DrawRoom(Pen pen)
    {
        pen.In(new Paint(Clay * 0.9f, 0.04f)).Box(0, -1.4f, 0, Map.Size.X + 0.4f, 2.7f, Map.Size.Y + 0.4f, 0.2f);
        pen.At(0, -2.6f, 0).Boards(Map.Theme.Table);
        foreach (var side in ForBothTeams(pen)) // on the rim, its spout over the soil
            WateringCanModel.DrawCan(side.At(new(4.85f - Map.Size.X / 2, Block, -11.8f), turn: new(0, -68, 0), scale: 0.41f));
    }
}
