using Game.Ai;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Equipment;
using Game.DevTools.Bouts;
using Tests.Tanks;

namespace Tests.Ai;

/// <summary>A small battlefield on which the computer drives. Its middle is the origin.</summary>
static class Arena
{
    /// <param name="picture">Rows with strokes between them.</param>
    public static void Build(string picture) =>
        Ring.Build(new BattleMap(picture.Replace('/', '\n')) { Things = new Dictionary<char, string> { ['c'] = "Props/Crate", ['x'] = "Props/Barrel" } });

    public static NetTankBody Drive(BTAILevel mind, Vector3 at, TankType type = TankType.E1, float yaw = 0) => TankField.Put(type.ToString(), at, team: 2, isPlayer: false, made =>
    {
        made.LocalRotation = Space.Turn(0, yaw);
        var numbers = made.Get<TankPropertySetter>();
        (numbers.btaiLevel, numbers.setSpeed) = (mind, 3.5f);
        made.Add(new BTTankController());
    });
}
