using Game.Battle.Modes;
using Game.Workshop.Blocks;
using Game.Workshop.Online.Landmarks;
using Game.Workshop.Online.Savings;

namespace Game.Workshop.Online;

/// <summary>Both teams begin in a house of bricks, and little is left of it at the end.</summary>
[Resource("Game_OL_15")]
sealed class Demolition : BuiltArena
{
    /// <summary>The bricks of both halves: one always knows in which one is.</summary>
    static readonly (Color Skin, Color Heart) South = (Color.Hex(0x6FBDB5), Color.Hex(0xC4EAE3)), North = (Color.Hex(0xEE927B), Color.Hex(0xFFD0BF));

    protected override BaseGamePlayMode Rules => new TeamFightMode();
    protected override string Drama => "Arenas/WreckingCrew";

    protected override BlockDress DressOf(CMapData map) => new()
    {
        Tops = [Color.Hex(0xFBE4AC), Color.Hex(0xFFF3D6)], Clay = cell => 2 * cell.z < map.boundXY.z ? South : North, Label = Color.Hex(0xF4F6F2), HasPrints = false,
        Light = LitWay.FromStarts(map, new((map.boundXY.x - 1) / 2f, (map.boundXY.z - 1) / 2f), breadth: 5), Shade = new(0.9f, 0.84f, 0.78f),
    };

    protected override IEnumerable<SceneObject> Landmarks(XZPos bound) =>
    [
        Landmark.Place("Arenas/WreckingBall", bound, 5, 3.4f, turn: 180),
        Landmark.Place("Arenas/WreckingBall", bound, 12, 7.6f),
        Landmark.Place("Arenas/SiteRoad", bound, 7.5f, 3),
        Landmark.Place("Arenas/SiteRoad", bound, bound.x - 8.5f, bound.z - 4, turn: 180),
        Landmark.Place("Arenas/GreatBall", bound, 10.6f, 2.65f, turn: 208),
        Landmark.Place("Arenas/GreatBall", bound, bound.x - 11.6f, bound.z - 3.65f, turn: 28),
    ];
}

/// <summary>The zone is an island. Some of its bridges can be shot away.</summary>
[Resource("Game_OL_16")]
sealed class Moat : BuiltArena
{
    protected override BaseGamePlayMode Rules => new OccupiedMode();
    protected override string Drama => "Arenas/Tantrum";

    protected override BlockDress DressOf(CMapData map) => new()
    {
        Tops = [Color.Hex(0x9CC27C), Color.Hex(0xEADBB4)], Clay = static _ => (Color.Hex(0xC9B79C), Color.Hex(0xE4D6BE)), Label = Color.Hex(0xE9B23A), HasPrints = false,
        Light = LitWay.FromStarts(map, new((map.boundXY.x - 1) / 2f, (map.boundXY.z - 1) / 2f), breadth: 6.5f),
    };

    protected override IEnumerable<SceneObject> Landmarks(XZPos bound) =>
    [
        Landmark.Place("Arenas/MoatMonster", bound, 10, 3, turn: 180),
        Landmark.Place("Arenas/MoatMonster", bound, 6, 9),
        Landmark.Place("Arenas/Flowers", bound, 7, 1),
        Landmark.Place("Arenas/Flowers", bound, bound.x - 8, bound.z - 2, turn: 180),
        Landmark.Place("Arenas/Castle", bound, 4.4f, 1.75f),
        Landmark.Place("Arenas/Carpet", bound, 4.4f, 1.75f),
        Landmark.Place("Arenas/Castle", bound, bound.x - 5.4f, bound.z - 2.75f, turn: 180),
        Landmark.Place("Arenas/Carpet", bound, bound.x - 5.4f, bound.z - 2.75f, turn: 180),
    ];
}

/// <summary>In huts of bricks lie random cubes, and in the middle stands a pig full of gold. Who breaks one of them open works for all who come by.</summary>
[Resource("Game_OL_17")]
sealed class PiggyBanks : BuiltArena
{
    /// <summary>The bricks of the huts, in stripes, as on a stall at a fair.</summary>
    static readonly (Color Skin, Color Heart) Pink = (Color.Hex(0xF58AA8), Color.Hex(0xFFD9E0)), Cream = (Color.Hex(0xFFE9C8), Color.Hex(0xFFC9D4));

    protected override BaseGamePlayMode Rules => new PigFightMode();
    protected override string Drama => "Arenas/Jackpot";

    protected override BlockDress DressOf(CMapData map)
    {
        var middle = MapBlocks.PlaceOf(new(map.boundXY.x - 1, 0, map.boundXY.z - 1)) / 2;
        var pool = new LitWay(middle, middle, 17);
        return new()
        {
            Floor = static cell => (cell.x + cell.z) % 2 == 0 ? Color.Hex(0x55BFB2) : Color.Hex(0x74CFC2), // a mat to play on
            Clay = static cell => cell.x % 3 == 1 ? Cream : Pink, Rim = Color.Hex(0xFFF8EC), HasPrints = false, Light = pool.At,
            FloorStar = Color.Hex(0x8ADBCF),
        };
    }

    protected override IEnumerable<SceneObject> Landmarks(XZPos bound) =>
    [
        Landmark.Place("Arenas/PiggyBank", bound, (bound.x - 1) / 2f, (bound.z - 1) / 2f),
        Landmark.Place("Arenas/Rug", bound, (bound.x - 1) / 2f, (bound.z - 1) / 2f, size: 1.22f),
        Landmark.Place("Arenas/Blanket", bound, (bound.x - 1) / 2f, (bound.z - 1) / 2f),
        Landmark.Place("Arenas/GoldenPig", bound, (bound.x - 1) / 2f, (bound.z - 1) / 2f),
        Landmark.Place("Arenas/Coins", bound, (bound.x - 1) / 2f, (bound.z - 1) / 2f),
        Landmark.Place("Arenas/Mallet", bound, (bound.x - 1) / 2f - 4.6f, (bound.z - 1) / 2f + 1.4f, turn: -78),
    ];
}

/// <summary>Three players side by side, and on the floors of a toy shop everybody who has no owner yet.</summary>
[Resource("Game_OL_18")]
sealed class AfterClosing : BuiltArena
{
    protected override BaseGamePlayMode Rules => new PVEMode();
    protected override string Drama => "Arenas/NightShift";

    protected override BlockDress DressOf(CMapData map) => new()
    {
        Tops = [Color.Hex(0x7A66C4), Color.Hex(0x6CC4B2), Color.Hex(0xE2B257)], FloorStar = Color.Hex(0xE6C87A),
        Clay = static _ => (Color.Hex(0xFFAE3C), Color.Hex(0xFFD9A0)), Label = Color.Hex(0xE9B23A), HasPrints = false,
        Light = LitWay.FromStarts(map, new((map.boundXY.x - 1) / 2f, map.boundXY.z), breadth: 4),
    };

    protected override IEnumerable<SceneObject> Landmarks(XZPos bound) => [Landmark.Place("Arenas/Rug", bound, 5.6f, 1.5f), Landmark.Place("Arenas/SleepingBear", bound, 5.7f, 1.7f, turn: 174)];
}
