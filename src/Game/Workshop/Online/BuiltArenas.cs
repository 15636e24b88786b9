using Game.Battle.Arenas;
using Game.Battle.Modes;
using Game.Workshop.Blocks;
using Game.Workshop.Online.Landmarks;
using Game.Workshop.Online.Savings;
using Game.Workshop.Online.Shop;

namespace Game.Workshop.Online;

/// <summary>Between both teams stand walls of bricks, and little is left of them at the end.</summary>
[Resource("Game_OL_15")]
sealed class Demolition : BuiltArena
{
    /// <summary>The bricks of both halves: one always knows in which one is.</summary>
    static readonly (Color Skin, Color Heart) South = (Color.Hex(0xF0705A), Color.Hex(0xFFB49C)), North = (Color.Hex(0xFFC23A), Color.Hex(0xFFE7A0));

    protected override BaseGamePlayMode Rules => new TeamFightMode();
    protected override string Drama => "Arenas/WreckingCrew";

    protected override BlockDress DressOf(CMapData map) => new()
    {
        Floor = static _ => Color.Hex(0x48C2B6), HasJoints = false, Tops = [Color.Hex(0xFFF3D6)],
        Clay = cell => 2 * cell.z < map.boundXY.z ? South : North, Rim = Color.Hex(0xFFF8EC), Label = Color.Hex(0xF4F6F2), HasPrints = false,
        Light = LitWay.FromStarts(map, new((map.boundXY.x - 1) / 2f, (map.boundXY.z - 1) / 2f), breadth: 9), Shade = new(0.86f, 0.86f, 0.92f),
    };

    protected override IEnumerable<SceneObject> Landmarks(XZPos bound) =>
    [
        Landmark.Place("Arenas/GreatBall", bound, 4.1f, 2.5f, turn: 160),
        Landmark.Place("Arenas/GreatBall", bound, bound.x - 5.1f, bound.z - 3.5f, turn: -20),
        Landmark.Place("Arenas/TimidHouse", bound, 10, 1.2f),
        Landmark.Place("Arenas/TimidHouse", bound, bound.x - 11, bound.z - 2.2f, turn: 180),
        Landmark.Place("Arenas/WreckingBall", bound, 13.6f, 1.6f, turn: 200),
        Landmark.Place("Arenas/WreckingBall", bound, bound.x - 14.6f, bound.z - 2.6f, turn: 20),
        Landmark.Place("Arenas/HazardLine", bound, (bound.x - 1) / 2f, (bound.z - 1) / 2f),
    ];
}

/// <summary>The zone is an island. Some of its bridges can be shot away.</summary>
[Resource("Game_OL_16")]
sealed class Moat : BuiltArena
{
    /// <summary>All that is built round the pool: only the dragon, his towel and the water shine.</summary>
    static readonly Color Sandstone = Color.Hex(0xFFD6A2);

    /// <summary>The lawn, by turns as the mower has gone up and down.</summary>
    static readonly Color Up = Color.Hex(0x74CE58), Down = Color.Hex(0x88DA68);

    protected override BaseGamePlayMode Rules => new OccupiedMode();
    protected override string Drama => "Arenas/Tantrum";

    protected override BlockDress DressOf(CMapData map) => new()
    {
        Floor = static cell => cell.x % 2 == 0 ? Up : Down, HasJoints = false, HasPrints = false, Wood = Color.Hex(0xE2AE78), Rim = Color.Hex(0xFFEBD0),
        Tops = [Sandstone], Clay = static _ => (Sandstone, Color.Hex(0xFFF0DC)), Tin = Sandstone, Label = Sandstone, Water = Color.Hex(0x22C4EC),
        Light = LitWay.FromStarts(map, new((map.boundXY.x - 1) / 2f, (map.boundXY.z - 1) / 2f), breadth: 9), Shade = new(0.8f, 0.84f, 0.88f),
    };

    protected override IEnumerable<SceneObject> Landmarks(XZPos bound) =>
    [
        Landmark.Place("Arenas/MoatMonster", bound, 4.12f, 1.8f, turn: 180),
        Landmark.Place("Arenas/MoatMonster", bound, bound.x - 5.12f, bound.z - 2.8f),
        Landmark.Place("Arenas/BeachTowel", bound, 10.2f, 1.4f),
        Landmark.Place("Arenas/BeachTowel", bound, bound.x - 11.2f, bound.z - 2.4f, turn: 180),
        Landmark.Place("Belongings/Daisies", bound, 5.9f, 4.1f),
        Landmark.Place("Belongings/Daisies", bound, bound.x - 6.9f, bound.z - 5.1f, turn: 180),
        new("dye") { new ZoneDye { Color = Sandstone }, new Landmark() },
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
        var pool = new LitWay(middle, middle, 13);
        return new()
        {
            Floor = static cell => (cell.x + cell.z) % 2 == 0 ? Color.Hex(0x8058D8) : Color.Hex(0x8E68E0), HasJoints = false,
            Clay = static cell => cell.x % 3 == 1 ? Cream : Pink, Rim = Color.Hex(0xFFF8EC), HasPrints = false, Light = pool.At, Shade = new(0.84f, 0.82f, 0.94f),
        };
    }

    protected override IEnumerable<SceneObject> Landmarks(XZPos bound) =>
    [
        Landmark.Place("Arenas/PiggyBank", bound, (bound.x - 1) / 2f, (bound.z - 1) / 2f),
        Landmark.Place("Arenas/Banknote", bound, (bound.x - 1) / 2f, (bound.z - 1) / 2f),
        Landmark.Place("Arenas/Floorboards", bound, (bound.x - 1) / 2f, (bound.z - 1) / 2f),
        Landmark.Place("Arenas/GoldenPig", bound, (bound.x - 1) / 2f, (bound.z - 1) / 2f),
        Landmark.Place("Arenas/Mallet", bound, (bound.x - 1) / 2f - 5.15f, (bound.z - 1) / 2f + 1.4f, turn: 78),
        Landmark.Place("Arenas/Mallet", bound, (bound.x - 1) / 2f + 5.15f, (bound.z - 1) / 2f + 1.4f, turn: 102),
    ];
}

/// <summary>Three players side by side, and on the floors of a toy shop everybody who has no owner yet.</summary>
[Resource("Game_OL_18")]
sealed class AfterClosing : BuiltArena
{
    protected override BaseGamePlayMode Rules => new PVEMode();
    protected override string Drama => "Arenas/NightShift";

    /// <summary>The floor and its diamonds, the walls around it, and what is golden or white.</summary>
    static readonly Color Mint = Color.Hex(0x2EBE9E), Jade = Color.Hex(0x44CCAC), Fir = Color.Hex(0x1E9C88), Gold = Color.Hex(0xFFC02E), Cream = Color.Hex(0xFFF4DC);

    /// <summary>Between the owl and whoever begins beside it, in cells.</summary>
    static readonly XYZPos Lantern = new(8, 0, 2);

    protected override BlockDress DressOf(CMapData map)
    {
        var pool = new LitWay(MapBlocks.PlaceOf(Lantern), MapBlocks.PlaceOf(Lantern), Breadth: 6);
        return new()
        {
            Floor = static _ => Mint, FloorDiamond = Jade, Tops = [Mint, Fir, Color.Hex(0xE2B257)],
            HasJoints = false, HasPrints = false,
            Wood = Fir, Bars = [Gold, Cream, Gold, Cream, Gold],
            Clay = static _ => (Color.Hex(0xFFB02E), Color.Hex(0xFFC452)), Ribbon = Ribbons.Over, Label = Cream,
            Light = pool.At, Shade = new(0.84f, 0.82f, 0.95f),
        };
    }

    protected override IEnumerable<SceneObject> Landmarks(XZPos bound) =>
    [
        Landmark.Place("Arenas/Owl", bound, 9.22f, 1.52f, turn: 180),
        Landmark.Place("Arenas/Squirrel", bound, 4.65f, 0.92f),
        Landmark.Place("Arenas/LanternLight", bound, 4.4f, 1.5f),
    ];
}
