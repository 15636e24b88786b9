using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Sandpit;

/// <summary>What all want is in the castle. It has two gates, and as many more as one shoots into its walls.</summary>
[Resource("Game_OL_3")]
public sealed class Sandpit : ArenaScene
{
    /// <summary>Where that of team 1 is; all that the sea has left lies turned by 180 degrees for the other one.</summary>
    public static readonly Vector3 Crab = new(-18.6f, 0, -10);

    static readonly Vector3 Scallop = new(-20.5f, 0, 1), Starfish = new(-23.2f, 0, -13.1f);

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
            var look = Lively.Stand<CrabModel>();
            Add("crab", Crab, yaw: 0, new(7.2f, 4, 4.6f), look).Add(new Cheer { Arms = [look.Part(CrabModel.Arms[0]), look.Part(CrabModel.Arms[1])] });
            Add("scallop", Scallop, yaw: 20, ScallopModel.Size, Model.Of<ScallopModel>().Stand());
            Add("starfish", Starfish, yaw: 12, StarfishModel.Size, Model.Of<StarfishModel>().Stand());

            SceneObject Add(string name, Vector3 at, float yaw, Vector3 size, SceneObject look) =>
                scene.Add(new SceneObject(name, at: side * at, turn: new(0, yaw + 90 - 90 * side, 0)) { new Obstacle { Size = size }, look });
        }
    }
}
