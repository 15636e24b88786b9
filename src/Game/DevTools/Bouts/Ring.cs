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
        Scene.Active.Add(new("battle") { new NetObject(), new NetFrame(), new NetTankShellManager(), new TimeCDController() });
    }
}
