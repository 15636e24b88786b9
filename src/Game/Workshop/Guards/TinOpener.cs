using Game.Ai;
using Game.Battle.Hud;
using Game.Combat;
using Game.Combat.Projectiles;
using Game.Combat.Surroundings;
using Game.Combat.Turrets;

namespace Game.Workshop.Guards;

/// <summary>
/// The bull of a map: it marks the place where somebody stands, right behind a tin too, and then fires there. Its shell tears open each tin on its way, and blows up
/// whoever is still there, its friends as well. So one is let through where one wants, and had better step aside.
/// </summary>
sealed class TinOpener : VComponent
{
    /// <summary>The seconds for which everybody sees where it is going to fire.</summary>
    public const float Aiming = 1.3f;

    /// <summary>So near to where its shell bursts one is hurt, in metres.</summary>
    public const float Reach = 1.5f;

    /// <summary>So near it hears who is behind a tin, in metres.</summary>
    const float Earshot = 10;

    /// <summary>What its blast does to the player and to a friend, which no armour helps against, and how fast it throws them up and back, in metres per second.</summary>
    const int Blow = 400, FriendlyBlow = 1100;
    const float Up = 4.5f, Back = 2.5f;

    /// <summary>Metres around its shell in which tins burst: behind it too, for its muzzle may be in one.</summary>
    const float Behind = 1.6f, Ahead = 1, Aside = 0.35f;

    /// <summary>Its last one, until it has burst.</summary>
    FlyerExplosionObject? shell;

    Vector3 mark;
    SceneObject? target;

    BTTankController Driver => field ??= Object.Get<BTTankController>();

    protected override void OnStart() => Object.FindBelow<BaseTurret>()?.ReachThroughTins = Earshot;

    protected override void OnEnable() => FlyerExplosionObject.onFlyerObjectInit += Watch;

    protected override void OnDisable()
    {
        FlyerExplosionObject.onFlyerObjectInit -= Watch;
        target.Alive()?.Destroy();
    }

    void Watch(FlyerExplosionObject fired)
    {
        if (fired.MyDamageSource != Object)
            return;
        shell = fired;
        OpenTins(fired);
    }

    protected override void OnFixedUpdate()
    {
        var isAlive = Driver.TankBody is { hp: > 0 };
        if (isAlive && Driver.Mark is { } place && target.Alive() == null)
            (mark, target) = (place, PaperTarget.Lay(Object.Position, place, Aiming, Reach));
        if (shell.Alive() is not { } flying)
        {
            if (!isAlive)
                target.Alive()?.Destroy();
            return;
        }
        if (!flying.Exploded)
            OpenTins(flying);
        if (!flying.Exploded && Vector3.Dot(flying.Object.Position - mark, flying.Object.Forward) > 0)
            flying.SerDetonate();
        if (!flying.Exploded)
            return;
        shell = null;
        target.Alive()?.Destroy();
        Burst(flying.Object.Position);
    }

    static void OpenTins(FlyerExplosionObject flying)
    {
        if (World.SweepSphere(flying.Object.Position - flying.Object.Forward * Behind, Aside, flying.Object.Forward * (Behind + Ahead), out var hit,
            Layer.Default, triggers: false) && hit.Object.Find<IBlock>() is { IsTin: true })
            foreach (var bricks in hit.Object.FindAllAbove<Construct_QuadObject>())
                bricks.Smash(hit);
    }

    /// <summary>Olé, if the player is near and has stepped aside, or has left it to a friend of the bull!</summary>
    void Burst(Vector3 place)
    {
        const float Near = 7;
        var hitsFriend = false;
        Template.Make("Workshop/BullBurst", at: place);
        foreach (var tank in BaseLifeObject.LifeObjectsPool.OfType<NetTankBody>().Where(tank => tank.hp > 0 && tank.Object != Object && IsReached(tank)).ToArray())
        {
            var isFriend = !tank.IsHostile(Object.Get<NetTankBody>());
            hitsFriend |= isFriend;
            tank.SerAPI_ApplyDamage(new() { isRealDamage = true, damage = isFriend ? FriendlyBlow : Blow }, isFriend ? BaseCampObject.localCampObject?.Object : Object);
            tank.ChangeVelocity(((place - Object.Position) with { Y = 0 }).Normalised() * Back + new Vector3(0, Up, 0), freezeRotate: false);
        }
        if (NetTankBody.Player is not { } player || IsReached(player) || !hitsFriend && Vector3.Distance(player.Object.Position, place) > Near)
            return;
        GuardSounds.Ole.PlayAt(player.Object.Position);
        GameTipsPool.ShowGameTip(Localization.Get("dodged_bull"), positive: true);
        Template.Make("Lessons/Confetti", at: Scene.Active.PointToLocal(player.Object.Position));

        bool IsReached(NetTankBody tank) => Vector3.Distance(tank.Center, place) < Reach;
    }
}
