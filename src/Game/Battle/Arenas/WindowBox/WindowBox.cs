/*
 * Describes the arena and adds its bees. Two drawings of equal size hold the cells, and the theme
 * hands the map to WindowBoxModel to be drawn. Map and Mode give the settings to ArenaScene, and
 * Decorate adds what the drawings do not hold.
 */
namespace Game.Battle.Arenas.WindowBox;

/// <summary>Daisies on a window sill, thick enough to hide a whole team. The only clearing has the plasters.</summary>
[Resource("Game_OL_6")]
public sealed class WindowBox : ArenaScene
{
    /// <summary>
    /// M stands for the resource name that Mole carries, so the two strings must agree.
    /// </summary>
    static readonly ArenaMap Drawing = new(
        """
        SSSSSSSSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSSSSSSSS
        SS..T.....##.##T......SS
        SS.###...b##.##.......SS
        SS.###..B.....##......SS
        SS...*..B..*..##......SS
        SS..T...###...........SS
        SS......###...........SS
        """,
        """
        ........................
        ........................
        .....................a..
        .........c..............
        ......m.............m...
        .............m...M..a...
        ...........&............
        ..............x......a..
        """)
    {
        Things = new Dictionary<char, string> { ['M'] = "Arenas/Mole" },
        Theme = new()
        {
            Draw = static map => new WindowBoxModel(map),
            Leaves = [Color.Hex(0x3F8A3E), Color.Hex(0x5BA548)],
            Softness = 1,
            Table = Color.Hex(0x7CC0DE),
        },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.TeamFight;

    protected override void Decorate(SceneObject scene)
    {
        // The second bee hovers at (-22.5, 2, 12), half a turn about the middle; its other X also
        // sets it out of step, since Bumblebee adds that to its clock.
        Vector3 flowers = new(22.5f, 2, -12);
        scene.Add(Bumblebee.Over(flowers));
        scene.Add(Bumblebee.Over(flowers with { X = -flowers.X, Z = -flowers.Z }));
    }
}
