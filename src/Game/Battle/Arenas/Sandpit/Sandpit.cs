using Game.Battlefield.Props;

namespace Game.Battle.Arenas.Sandpit;

/// <summary>What all want is in the castle. It has two gates, and as many more as one shoots into its walls.</summary>
[Resource("Game_OL_3")]
public sealed class Sandpit : ArenaScene
{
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
        Theme = new() { Draw = static map => new SandpitModel(map), Softness = 1, Grass = Color.Hex(0x6E8F4E) },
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

    /// <summary>Who has built the castle stands beside each team.</summary>
    protected override void Decorate(SceneObject scene)
    {
        foreach (var side in new[] { 1, -1 })
        {
            var look = Model.Of<CrabModel>().Stand();
            scene.Add(new SceneObject("crab", at: new(side * -18.6f, 0, side * -10), turn: new(0, 90 - 90 * side, 0))
            {
                new Obstacle { Size = new(7.2f, 4, 4.6f) }, look, new Cheer { Arms = [look.Part(CrabModel.Arms[0]), look.Part(CrabModel.Arms[1])] },
            });
        }
    }
}
