using Game.Combat.Frames;

namespace Game.Combat;

/// <summary>
/// Server: what a player has used up since he last came back from a death: hit points, armour, form, bomb, fuel, pauses. It goes with him from tank to tank,
/// and his seat keeps it while he is away. What there is to know of each tank, its parts write themselves: see <see cref="IWearsOut"/>.
/// </summary>
public sealed class Wear
{
    readonly Dictionary<TankType, byte[]> tanks = [];
    int hp, maxHp, lostArmor, loadedAt;

    /// <summary>How somebody leaves a tank; null if that has died: then he begins anew.</summary>
    public static Wear? Of(BaseLifeObject life)
    {
        if (life is not NetTankBody { hp: > 0 } tank)
            return null;
        var wear = tank.Wear ?? new();
        (wear.hp, wear.maxHp, wear.lostArmor) = (tank.hp, tank.maxHp, FullArmor(tank) - tank.armor);
        wear.loadedAt = NetFrame.CurrentFrame + (int)MathF.Ceiling((tank.turret?.Loading ?? 0) / Time.Step);
        wear.tanks[tank.tankType] = tank.PackWear();
        return wear;
    }

    /// <summary>What the parts of such a tank have written; null if he has not driven one.</summary>
    public byte[]? this[TankType type] => tanks.GetValueOrDefault(type);

    /// <summary>Whether the gun that he fired last would still be loading: then no other one is ready either.</summary>
    public bool IsLoading => NetFrame.CurrentFrame < loadedAt;

    /// <summary>Hits a tank as badly that has just got its numbers.</summary>
    public void Hit(NetTankBody tank) =>
        (tank.hp, tank.armor) = (Math.Max(1, (int)((long)tank.maxHp * hp / maxHp)), Math.Max(0, tank.armor - lostArmor));

    static int FullArmor(NetTankBody tank) => tank.GetTankPropertyValue_OL(tank.tankType, TankProperty.Armor);
}
