using Game.Ai;
using Game.Ai.Navigation;
using Game.Battle.Frames;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Cooldowns;
using Game.Combat.Equipment;
using Game.Combat.Projectiles;
using Tests.Tanks;

namespace Tests.Ai;

/// <summary>A small battlefield on which the computer drives. Its middle is the origin.</summary>
static class Arena
{
    /// <param name="picture">Rows with strokes between them.</param>
    public static void Build(string picture) =>
        Build(new BattleMap(picture.Replace('/', '\n')) { Things = new Dictionary<char, string> { ['c'] = "Props/Crate", ['x'] = "Props/Barrel" } });

    public static void Build(BattleMap map)
    {
        var ground = map.Build();
        ground.Add(new NavGround { Map = map });
        Scene.Active.Add(ground);
        Scene.Active.Add(new("battle") { new NetObject(), new NetFrame(), new NetTankShellManager(), new TimeCDController() });
    }

    public static NetTankBody Drive(BTAILevel mind, Vector3 at, TankType type = TankType.E1, float yaw = 0) => TankField.Put(type.ToString(), at, team: 2, isPlayer: false, made =>
    {
        made.LocalRotation = Space.Turn(0, yaw);
        var numbers = made.Get<TankPropertySetter>();
        (numbers.btaiLevel, numbers.setSpeed) = (mind, 3.5f);
        made.Add(new BTTankController());
    });
}
