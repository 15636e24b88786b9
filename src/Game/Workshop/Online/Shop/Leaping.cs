using Game.Ai;
using Game.Ai.Navigation;
using Game.Combat;

namespace Game.Workshop.Online.Shop;

/// <summary>
/// Server: leaps from the roof to where a player is, and shakes all who stand there. Then it sees stars, and each hit counts more. The boss does so again and again,
/// and hardly anything hurts him at other times.
/// </summary>
sealed class Leaping : VComponent
{
    /// <summary>Seconds: for which one sees where it will come down before it leaps, for which it flies, sees stars, and fights until it leaps again.</summary>
    const float Warning = 0.9f, Flight = 1.3f, Stars = 3.5f, Fight = 7;

    /// <summary>How many times as much a hit does while it sees stars, and to the boss all the time.</summary>
    const float Weakness = 3, Thickness = 0.1f;

    /// <summary>Metres around it in which it throws players up, how fast, in metres per second, and the share of their hit points that it costs them.</summary>
    const float Quake = 3.6f, Kick = 9, Pain = 0.2f;

    public required NightShift Shift { get; init; }

    /// <summary>Whether it leaps more than once.</summary>
    public bool IsTireless { get; init; }

    protected override void OnStart() => Run(Leap());

    IEnumerator<Wait> Leap()
    {
        var (tank, driver) = (Object.Get<NetTankBody>(), Object.Get<BTTankController>());
        using var armour = IsTireless ? tank.Injure(Thickness) : null;
        do
        {
            yield return Wait.Until(() => NightShift.NearestPlayer(Object.Position) != null);
            var place = NightShift.NearestPlayer(Object.Position)!.Object.Position;
            place = NavGround.instance?.Nearest(place) ?? place;
            using (driver.Hold())
            {
                Shift.RpcMark(place, Warning + Flight);
                yield return Wait.Seconds(Warning);
                tank.ThrowTo(place, Flight);
                yield return Wait.Seconds(Flight);
                Shake(tank);
                Shift.RpcLanded(tank, Stars);
                using var weak = tank.Injure(Weakness);
                yield return Wait.Seconds(Stars);
            }
            driver.StartPosition = Object.Position;
            yield return Wait.Seconds(Fight);
        }
        while (IsTireless && tank.hp > 0);
    }

    void Shake(NetTankBody boss)
    {
        foreach (var player in BaseLifeObject.LifeObjectsPool.OfType<NetTankBody>().Where(tank => tank.hp > 0 && boss.IsHostile(tank)
            && Vector3.Distance(tank.Object.Position, Object.Position) < Quake).ToArray())
        {
            player.SerAPI_ApplyDamage(new() { isRealDamage = true, damage = (int)(player.maxHp * Pain) }, Object);
            player.AddAbsoluteVelocity(new(0, Kick, 0));
        }
    }
}
