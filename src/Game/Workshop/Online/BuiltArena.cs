using Game.Battle.Arenas;
using Game.Battle.Modes;
using Game.Battle.Peers;
using Game.Workshop.Blocks;
using Game.Workshop.Online.Landmarks;

namespace Game.Workshop.Online;

/// <summary>A place for online battles on a map that players have built. As long as nobody brings one, the game's own come in turn.</summary>
public abstract class BuiltArena : BuiltScene
{
    protected sealed override UiObject Menu => BattleMenu.Build();

    /// <summary>What one fights for, and who against whom.</summary>
    protected abstract BaseGamePlayMode Rules { get; }

    /// <summary>The template of what happens on its own map besides the battle, round the middle. Null if nothing does.</summary>
    protected virtual string? Drama => null;

    /// <summary>What one remembers of it.</summary>
    /// <param name="bound">Of its own map.</param>
    protected abstract IEnumerable<SceneObject> Landmarks(XZPos bound);

    /// <summary>The colours and the light of its own map.</summary>
    protected abstract BlockDress DressOf(CMapData map);

    CMapData OwnMap => NetConstructGameController.PoolOf(Rules)[0].data;

    /// <summary>The first of the maps for such battles stands there already, to be seen on the arena's card.</summary>
    protected sealed override SceneObject BuildGround()
    {
        var ground = base.BuildGround();
        var map = OwnMap;
        ground.LocalPosition = MapBlocks.MiddleOf(map.boundXY);
        var root = ground.Get<CMapRoot>();
        root.Lay(MapBlocks.Of(map));
        root.Views.Dress = DressOf(map);
        root.Views.Show(root.Blocks);
        return ground;
    }

    protected sealed override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.Add(new SceneObject("rules") { Rules, new ComputerPlayers() });
        if (Rules is not PVEMode)
            scene.Add(new SceneObject("warm-up") { new TempChaosFightMode() });
        if (Rules is ChaosFightMode)
            scene.Add(new SceneObject("view") { new BrawlView() });
        scene.Add(ArenaScene.TrailFor(Rules.ModeType));
        var bound = OwnMap.boundXY;
        foreach (var thing in Landmarks(bound))
            scene.Add(thing);
        if (Drama != null)
            scene.Add(Landmark.Place(Drama, bound, (bound.x - 1) / 2f, (bound.z - 1) / 2f));
    }
}
