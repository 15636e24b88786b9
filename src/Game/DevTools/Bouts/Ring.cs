using Game.Ai.Navigation;
using Game.Battlefield.Scenery;
using Game.Combat.Cooldowns;
using Game.Combat.Frames;
using Game.Combat.Projectiles;

namespace Game.DevTools.Bouts;

/// <summary>A place to fight without a battle scene around it: a map on which the computer knows its way, and what else tanks need.</summary>
public static class Ring
{
    public static void Build(BattleMap map)
    {
        var ground = map.Build();
        ground.Add(new NavGround { Shape = new DrawnShape(map) });
        Scene.Active.Add(ground);
        Scene.Active.Add(Battle());
    }

    /// <summary>Launches what tanks fire, on all peers at the same time, and counts their pauses.</summary>
    /// <param name="more">What some need besides.</param>
    public static SceneObject Battle(params ReadOnlySpan<Component> more)
    {
        var battle = new SceneObject("battle") { new NetObject(), new NetFrame(), new NetTankShellManager(), new TimeCDController() };
        foreach (var part in more)
            battle.Add(part);
        return battle;
    }
}
