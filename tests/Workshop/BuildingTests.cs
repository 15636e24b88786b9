/*
 * Drawn maps are built in the construction scene here, and what its module makes of them is
 * checked: whether they can be written, read back and driven on, and whether a second map replaces
 * the first.
 */
using Game.Ai.Navigation;
using Game.Data.Workshop;
using Game.Workshop;

namespace Tests.Workshop;

public sealed class BuildingTests
{
    /// <summary>
    /// A drawing fits on one line, as each slash becomes a line break before it is read.
    /// </summary>
    static CMapGameSceneModule Build(string drawing)
    {
        var scene = Place(Template.Draft("ConstructGameScene"));
        var module = scene.FindBelow<CMapGameSceneModule>()!;
        module.BuildScene(MapDrawing.Read(drawing.Replace('/', '\n')));
        return module;
    }

    /// <summary>Things that nobody knows are left out, and the rest of the map stands.</summary>
    [GameTest]
    public void A_map_can_be_played_on_and_written_again()
    {
        var module = Build("SinglePlay/######  ......  ....../######  ..>#..  ....../E####X  ...b..  ......");
        var written = CMapData.Read(module.GetMapJson(7, CMapGameMode.SinglePlay));
        // The two data members are taken from the other side so that equality judges the rest; the
        // things themselves are compared next, in any order.
        Assert.That(written, Is.EqualTo(module.MapData! with { mapID = 7, data = written.data, data_config = written.data_config }));
        Assert.That(written.data, Is.EquivalentTo(module.MapData!.data));
        var (ground, way) = (NavGround.instance!, new List<Vector3>());
        Assert.That(ground.FindPath(module.targetRoot.TopOf(new(0, 0, 0)), module.targetRoot.TopOf(new(5, 0, 0)), way), "round the brick");
        Assert.That(ground.IslandAt(module.targetRoot.TopOf(new(3, 1, 1))), Is.EqualTo(ground.IslandAt(module.targetRoot.TopOf(new(0, 0, 0)))), "up the slope");
        // The last row drawn is z 0, so this empties the cell of the b.
        module.targetRoot.Blocks![new(3, 1, 0)] = default;
        Assert.That(module.GetMapJson(7, CMapGameMode.SinglePlay), Does.Not.Contain("\"53\""));
    }

    [GameTest]
    public void Another_map_takes_the_place_of_the_last_one()
    {
        var module = Build("SinglePlay/E#X");
        module.BuildScene(MapDrawing.Read("SinglePlay\nE##X"));
        // Had the first map stayed, its E and X would make four.
        Assert.That(module.targetRoot.Things.Count(), Is.EqualTo(2));
        Assert.That(module.targetRoot.boundXZ.x, Is.EqualTo(4));
    }
}
