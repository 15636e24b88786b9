using Game.Ai.Navigation;
using Game.Battle;
using Game.Combat;
using Game.Combat.Surroundings;
using Game.Workshop.Blocks;
using Game.Workshop.Things;

namespace Game.Workshop;

/// <summary>A battle scene whose ground comes later: players have built it, and somebody brings it.</summary>
public abstract class BuiltScene : BattleScene
{
    /// <summary>
    /// Metres: how deep below a map all is lost that falls, and how wide the ground is on which it falls. Most tanks are lost before: see <see cref="NetTankBody.GetDropY"/>.
    /// </summary>
    const float Abyss = -38, Width = 600;

    protected override SceneObject BuildGround() => new("map")
    {
        new NetObject(),
        new NetConstructGameController(),
        new Tabletop(),
        new("looks") { new BlockViews().As(out var views), new Lid { Covers = views.HasGround } },
        new BlockSolids().As(out var solids),
        new CMapRoot { Views = views, Solid = solids }.As(out var root),
        new NavGround { Shape = root },
        new("thickets") { new BushReginController { Grows = root.HasBushAt } },
        new CMapGameSceneModule { targetRoot = root },
        new Construct_QuadObject { Kind = Block.Brick },
        new Construct_QuadObject { Kind = Block.Tin, onlyWorkByAPShell = true },
        new Footing(),
        new Construct_ShellBound(),
        new("abyss", at: new(0, Abyss, 0)) { new BoxCollider { Size = new(Width, 2, Width) }, new ConstructGameSceneBound() },
    };

    /// <summary>The room stays where it is while one map after the other comes. It lies deep below, and one sees it all the same.</summary>
    protected override void Furnish(SceneObject scene)
    {
        scene.Add(new SceneObject("room", at: new(0, -ShelfRoom.Depth, 0)) { Model.Of<ShelfRoom>().Stand() });
        scene.Add(new SceneObject("daylight") { new Daylight { HazeStart = 1.5f * ShelfRoom.Depth } });
    }
}
