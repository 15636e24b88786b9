using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Effects;
using Game.Combat.Sounds;
using Game.Presentation.Cameras;
using Game.Tanks.T100;

namespace Game.Battle.Chapters.E6;

/// <summary>
/// Makes a Battleship a ship: as long as it swims, half of every hit is lost. Without water it lies on its side for a while, and its guns point at the ceiling. It fires all
/// the same, and that brings down the lamp.
/// </summary>
sealed class Keel : VComponent
{
    /// <summary>How many times as much a hit does while it swims, and while it lies there.</summary>
    const float Swimming = 0.5f, Aground = 5;

    /// <summary>Metres of water that are not enough for it, and seconds that it then lies there.</summary>
    const float Shallow = 0.1f, Lies = 8;

    /// <summary>Degrees, seconds in which it leans over and comes up again, and half its width in metres.</summary>
    const float Heel = 20, Leaning = 0.7f, HalfWidth = 1.3f;

    /// <summary>Seconds in which the barrels rise, until it dares to fire, and until the lamp comes down.</summary>
    const float Raising = 0.8f, Doubt = 0.35f, Flight = 0.35f;

    /// <summary>Seconds for which the player is shown all that, the first time.</summary>
    const float Look = 2.8f;

    /// <summary>Seconds of the fight in which it only shows off its guns: meanwhile one reads what there is to do.</summary>
    const float Posing = 5;

    /// <summary>Metres from it to where the lamp comes down.</summary>
    static readonly Vector3 Beside = new(-3.4f, 0, -2.6f);

    IDisposable? thick;
    bool wasAground, wasFalling, wasShown;

    /// <summary>What each of its great guns does.</summary>
    public required int Salvo { get; init; }

    Basin Basin => field ??= Scene.Find<Basin>()!;
    NetTankBody Tank => field ??= Object.Get<NetTankBody>();
    T100Turret? Guns => Tank.turret as T100Turret;

    protected override void OnStart() => Run(Pose());

    protected override void OnFixedUpdate()
    {
        Guns?.battleShipCannonDamage.damage = Salvo;
        if (Basin.Falls && !wasFalling)
            Tank.DumperBodyTrans?.Get<Combat.RunningGear.DamperBody>().Left();
        var isAground = Basin.Height < Shallow;
        if (isAground && !wasAground && Tank.hp > 0 && Object.Find<Dazzled>() == null)
            RunAground();
        (wasFalling, wasAground) = (Basin.Falls, isAground);
        if (isAground)
        {
            thick?.Dispose();
            thick = null;
        }
        else if (Object.Find<Dazzled>() == null)
            thick ??= Tank.Injure(Swimming);
    }

    IEnumerator<Wait> Pose()
    {
        yield return NetGameController.Beginning;
        using var silent = Guns?.fireCD.Hold();
        yield return Wait.Seconds(Posing);
    }

    void RunAground()
    {
        Object.Add(new Dazzled { Seconds = Lies, Weakness = Aground });
        if (!wasShown)
            Glance.At(Object, Look);
        wasShown = true;
        ImpactSounds.Steel.PlayAt(Object.Position, pitch: 0.45f);
        CameraController.instance.Alive()?.ShakeCamera();
        Dust.Ring(Object.Position, 2.4f);
        var (place, turned) = (Object.Position, Object.Rotation);
        Run(Tank.Carry(Lies, share =>
        {
            var heel = Heel * Ease.Spring(Math.Clamp(share * Lies / Leaning, 0, 1)) * Ease.Smooth(Math.Clamp((1 - share) * Lies / Leaning, 0, 1));
            return (place + new Vector3(0, HalfWidth * MathF.Sin(float.DegreesToRadians(heel)), 0), turned * Space.Turn(0, 0, heel));
        }).GetEnumerator());
        Run(FireAtCeiling());
    }

    IEnumerator<Wait> FireAtCeiling()
    {
        if (Guns is not { } turret)
            yield break;
        foreach (var gun in turret.BigGuns)
            gun.Root.Get<T100Gun>().LookTo(Vector2.UnitY, Raising);
        yield return Wait.Seconds(Raising + Doubt);
        if (Tank.hp <= 0)
            yield break;
        turret.BigGuns[0].Fire?.StartFX();
        T100Sounds.BigGun.PlayAt(Object.Position);
        yield return Wait.Seconds(Flight);
        Scene.Find<CeilingLamp>()?.Fall(Object.Position with { Y = 0 } + Beside);
    }
}
