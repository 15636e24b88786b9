using Game.Battle.Hud;
using Game.Combat;
using Game.Combat.Projectiles;
using Game.Combat.Turrets;

namespace Game.Workshop.Guards;

/// <summary>
/// The bull of a map: its heavy shells tear whole biscuit tins open, which stop all others. It takes its time to aim, and fires at whoever stands right behind a tin,
/// too. So one is let through where one wants, and had better step aside.
/// </summary>
sealed class TinOpener : VComponent
{
    /// <summary>What its shells have to get through tin, and the seconds for which everybody sees whom it means.</summary>
    public const int Penetration = 20;
    public const float Aiming = 1.1f;

    /// <summary>So near it hears who is behind a tin, in metres.</summary>
    const float Earshot = 8;

    /// <summary>So near a shell has to pass whoever has stepped aside, in metres.</summary>
    const float Narrow = 2.5f;

    /// <summary>Its last one, until it has hit something or passed the player.</summary>
    FlyerExplosionObject? shell;

    protected override void OnStart() => Object.FindBelow<BaseTurret>()?.ReachThroughTins = Earshot;

    protected override void OnEnable() => FlyerExplosionObject.onFlyerObjectInit += Watch;
    protected override void OnDisable() => FlyerExplosionObject.onFlyerObjectInit -= Watch;

    void Watch(FlyerExplosionObject fired)
    {
        if (fired.MyDamageSource == Object)
            shell = fired;
    }

    /// <summary>Olé, if he has stepped aside!</summary>
    protected override void OnFixedUpdate()
    {
        if (shell.Alive() is not { Exploded: false } flying || BaseCampObject.localCampObject is not NetTankBody { hp: > 0 } player)
            return;
        var (way, to) = ((flying.Object.Position - flying.initPos).XZ_To_Vector2(), (player.Object.Position - flying.initPos).XZ_To_Vector2());
        if (Vector2.Dot(to, way) > way.LengthSquared())
            return;
        shell = null;
        if (Vector2.Dot(to, way) < 0 || Vector2.Distance(to, way) > Narrow)
            return;
        GameTipsPool.ShowGameTip(Localization.Get("dodged_bull"), positive: true);
        Template.Make("Lessons/Confetti", at: Scene.Active.PointToLocal(player.Object.Position));
    }
}
