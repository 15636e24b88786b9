using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;
using static Engine.Animation.Ease;

namespace Game.Battle.Arenas.WindowBox;

/// <summary>Soil in a box of clay, with corks and labels stuck into it. On the sill stands the watering can.</summary>
sealed class WindowBoxModel(BattleMap map) : ToyGround(map)
{
    static readonly Color Soil = Color.Hex(0x7A5B44), Crumbs = Color.Hex(0x9A7858), Moss = Color.Hex(0x7D8C50), Clay = Color.Hex(0xC27A56);
    static readonly Paint Cork = new(0xC49A6C, 0), Label = new(0xEFE6D0, 0.1f), Ink = new(0x4F6B3E, 0);

    protected override int LongestOf(Stuff stuff) => 6;

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        var corner = new Vector3(x, 0, z) * Cell;
        pen.In(new Paint(Soil, 0)).Shaded((place, soil) =>
        {
            var at = place + corner;
            var color = Color.Lerp(soil, Crumbs, Between(0.35f, 0.7f, Noise.Rough(at * 0.8f)));
            return Color.Lerp(color, Moss, 0.75f * Between(0.5f, 0.62f, Noise.Rough(at * 0.22f + new Vector3(9)))) * (0.92f + 0.16f * Noise.Smooth(at * 3));
        }).Sheet(Cell, Cell, 0.3f);
        for (var i = 0; i < 5; i++)
        {
            var pick = Noise.Pick(x * 5 + i, z, 2);
            var place = new Vector3(2.8f * Noise.Pick(x, z, i) - 1.4f, 0, 2.8f * Noise.Pick(z, x, i + 9) - 1.4f);
            if (pick > 0.35f)
                pen.Pebble(place, 0.4f + pick, x * 7 + z * 3 + i, pick > 0.85f ? Color.Hex(0xEAE4D8) : Soil * (0.7f + 0.5f * pick));
            else if (pick < 0.12f)
                pen.Tuft(place, 1.2f, Moss, x * 3 + z + i);
        }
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
            WateringCanModel.DrawCan(side.At(new(2 - Map.Size.X / 2, Block, -5.5f), turn: new(0, -14, 0)));
    }
}
