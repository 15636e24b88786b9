using Game.Ai.Navigation;
using Game.Battle;
using Game.Workshop.Blocks;

namespace Game.Workshop;

/// <summary>A battle scene whose ground comes later: players have built it, and somebody brings it.</summary>
public abstract class BuiltScene : BattleScene
{
    protected sealed override SceneObject BuildGround() => new("map")
    {
        new NetObject(),
        new NetConstructGameController(),
        new("looks") { new BlockViews().As(out var views) },
        new BlockSolids().As(out var solids),
        new CMapRoot { Views = views, Solid = solids }.As(out var root),
        new NavGround { Shape = root },
        new CMapGameSceneModule { targetRoot = root },
    };
}
