using Game.Combat;

namespace Game.Battle.Levels;

/// <summary>The player's enemies in a level, for the devices that he uses against them.</summary>
public static class Foes
{
    /// <summary>Those who live.</summary>
    public static IEnumerable<NetTankBody> Alive => GameOverDetector.Instance!.Enemies.OfType<NetTankBody>().Where(static foe => foe.hp > 0);

    /// <summary>What a device does to a tank, in the player's name. No armour helps.</summary>
    /// <param name="isFatal">Whether nothing at all helps.</param>
    public static void Hurt(NetTankBody tank, int damage, bool isFatal = false) =>
        tank.SerAPI_ApplyDamage(new() { isRealDamage = true, damage = damage, isFatalDamage = isFatal }, BaseCampObject.localCampObject?.Object);
}
