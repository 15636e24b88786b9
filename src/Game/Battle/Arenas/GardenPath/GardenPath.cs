using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.GardenPath;

/// <summary>Between the flower pots a truck has tipped its marbles. Every blast sends them through whoever holds the mat.</summary>
[Resource("Game_OL_1")]
public sealed class GardenPath : ArenaScene
{
    static readonly ArenaMap Drawing = new(
        """
        SSSSSSSSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSSSSSSSS
        SS....BB..........B...SS
        SS....BB..b........b..SS
        SS..b......b..BB......SS
        SS............BB......SS
        SS..B..bb.........b...SS
        SS..B.............B...SS
        """,
        """
        ........................
        ........................
        ............?........a..
        ..............+.....a...
        ........x........c.Y....
        .........RYL........a...
        ............RYG....R....
        ........YL.ZZRG.L.......
        """)
    {
        Theme = new() { Draw = static map => new GardenPathModel(map), Softness = 0, Grass = Color.Hex(0x6E8F4E) },
        Things = new Dictionary<char, string> { ['R'] = "Arenas/Marble/Red", ['Y'] = "Arenas/Marble/Yellow", ['G'] = "Arenas/Marble/Green", ['L'] = "Arenas/Marble/Blue" },
    };

    static readonly Color Chalk = Color.Hex(0xA868B8);

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.Occupied;

    /// <summary>A game in chalk leads from each team's first start towards the mat.</summary>
    protected override void Decorate(SceneObject scene)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var game = Model.Of<HopscotchModel>().Stand();
            foreach (var view in game.FindAllBelow<ModelView>())
                view.Color = Chalk;
            scene.Add(new SceneObject("hopscotch", at: new(side * 18.9f, 0, side * 7.6f), turn: new(0, side < 0 ? 0 : 180, 0), scale: new(0.72f)) { game });
        }
    }
}
