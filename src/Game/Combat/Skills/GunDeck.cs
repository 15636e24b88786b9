using Game.Combat.Frames;
using Game.Combat.Turrets;

namespace Game.Combat.Skills;

/// <summary>Guns behind ports in a side of the hull. The ports open, the guns fire one after the other, and the ports close.</summary>
public sealed class GunDeck
{
    /// <summary>Seconds until the first gun fires, and from one to the next.</summary>
    const float Opening = 4 / 3f, Gap = 1 / 3f;

    /// <summary>Runs there and back in one piece.</summary>
    public required Folding Ports { get; init; }

    /// <summary>In the order in which they fire.</summary>
    public required SideGun[] Guns { get; init; }

    /// <summary>Fires all, on every peer: a skill runs this.</summary>
    /// <param name="turret">Its shells are as good as this one's.</param>
    public IEnumerator<Wait> Fire(BaseTurret turret)
    {
        var (early, due) = (NetFrame.TurretDelay, Time.Now + Opening); // the server orders a shot so much before all see it
        Ports.Play(true);
        foreach (var gun in Guns)
        {
            yield return Wait.Seconds((float)(due - Time.Now) - early);
            if (Network.IsServer)
                turret.LaunchFrom(gun.Barrel.Muzzle, gun.Velocity(), gun.Shell ?? turret.ShellType);
            if (early > 0)
                yield return Wait.Seconds(early);
            gun.Barrel.Fire?.StartFX();
            due += Gap;
        }
    }
}
