using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Sandpit;

/// <summary>What all want is in the castle. It has two gates, and as many more as one shoots into its walls.</summary>
[Resource("Game_OL_3")]
public sealed class Sandpit : ArenaScene
{
    /// <summary>Where that of team 1 is; its towel too. For the other one all is turned by 180 degrees.</summary>
    public static readonly Vector3 Crab = new(-18.3f, 0, -10.9f);

    static readonly Vector3 Towel = new(-21.2f, 0, -9.3f);

    static readonly ArenaMap Drawing = new(
        """
        SSSSSSSSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSSSSSSSS
        SS....b......B........SS
        SS..B.................SS
        SS......S..ss..S......SS
        SS........s...........SS
        SS....................SS
        SS....................SS
        """,
        """
        ........................
        ........................
        ...............+........
        ......x.....?........a..
        ........................
        .............c......a...
        ........................
        ...........ZZ........a..
        """)
    {
        Theme = new() { Draw = static map => new SandpitModel(map), Softness = 1 },
        Ways = new Dictionary<string, string>
        {
            ["Arenas/SandWall"] =
                """
                ........................
                ........................
                ........................
                ........................
                .........^^..^^.........
                ........>...............
                ........>...............
                ........>...............
                """,
        },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.Occupied;

    /// <summary>The load sways, as it does when one holds up too much.</summary>
    static readonly Clip Straining = new Clip("straining") { IsEndless = true }.Turn(CrabModel.Load, [(0, new(0, 0, -2.5f)), (0.8f, new(0, 0, 2.5f)), (1.6f, new(0, 0, -2.5f))]);

    /// <summary>Beside each team somebody shows how strong he is.</summary>
    protected override void Decorate(SceneObject scene)
    {
        foreach (var turn in new[] { 0, 180 })
        {
            var side = scene.Add(new SceneObject("beach", turn: new(0, turn, 0)));
            side.Add(new SceneObject("crab", at: Crab) { new Obstacle { Size = CrabModel.Room }, Lively.Stand<CrabModel>(Straining) });
            side.Add(new SceneObject("towel", at: Towel) { Model.Of<TowelModel>().Stand() });
        }
    }
}
