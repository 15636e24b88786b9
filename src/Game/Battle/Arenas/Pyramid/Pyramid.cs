namespace Game.Battle.Arenas.Pyramid;

/// <summary>
/// Wooden blocks, piled up while the cocoa gets cold. On the top lies protection, and everybody sees who takes it. People begin at the line of a race, before the way up; a snail on a
/// skateboard has just overtaken them, and the hare has slept through it.
/// </summary>
[Resource("Game_OL_12")]
public sealed class Pyramid : ArenaScene
{
    static readonly ArenaMap Drawing = new(
        """
        SSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSS
        SS............SS
        SS............SS
        SS..11111111..SS
        SS..11111111..SS
        SS..11111111..SS
        SS..11122111..SS
        """,
        """
        ................
        ................
        ................
        ..........vv....
        .....e..........
        ..........z.<&..
        .......vv...<...
        ................
        """,
        """
        ................
        ................
        ..k.....k.......
        ..c..........x..
        .............k..
        ........a.......
        .............?..
        ................
        """)
    {
        Theme = new() { Draw = static map => new PyramidModel(map), Softness = 0 },
        Things = new Dictionary<char, string> { ['e'] = "Arenas/Snail", ['z'] = "Arenas/Hare" },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.ChaosFight;

    /// <summary>There is one place that has no twin: the very middle.</summary>
    protected override void Decorate(SceneObject scene)
    {
        var prize = Draft("Pickups/ProtectionCapsule");
        prize.LocalPosition += new Vector3(0, Ground.FloorOf(Ground.Width / 2, Ground.Depth / 2).Y, 0);
        scene.Find("devices")!.Add(prize);
    }
}
