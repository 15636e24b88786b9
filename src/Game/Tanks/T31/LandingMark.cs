/*
 * Hears of commandable shells through static events while it is enabled, and picks out those of
 * its own tank. A ballistic missile puts the mark on its target; an explosion, or the death of the
 * tank, takes it back.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Combat.Missiles;
using Game.Combat.Projectiles;

namespace Game.Tanks.T31;

/// <summary>Shows its driver where his last missile comes down. With the first that explodes, the mark goes.</summary>
public sealed class LandingMark : Component
{
    public required MarkController Mark { get; init; }

    NetTankBody Tank => field ??= Object.Get<NetTankBody>();

    protected override void OnEnable()
    {
        CommandAbleExplosionObject.onCommandableObjectInit += CommandableObjectStart;
        CommandAbleExplosionObject.onCommandableObjectExplod += CommandableObjectEnd;
        Tank.onDead += Hide;
    }

    /// <summary>
    /// The shell events are static and outlive the tank: a handler left there would keep this
    /// component in memory and still be called.
    /// </summary>
    protected override void OnDisable()
    {
        CommandAbleExplosionObject.onCommandableObjectInit -= CommandableObjectStart;
        CommandAbleExplosionObject.onCommandableObjectExplod -= CommandableObjectEnd;
        Tank.onDead -= Hide;
    }

    void CommandableObjectStart(CommandAbleExplosionObject fired)
    {
        // Only the peer whose own tank this is shows the mark. The check of hp keeps a late
        // missile from bringing it back after Hide.
        if (fired is BallisticMissile missile && IsMine(fired) && BaseCampObject.localCampObject == Tank && Tank.hp > 0)
            Mark.PutMarkTo(missile.targetPos);
    }

    /// <summary>
    /// This may run with no mark out, as on other peers or for the second missile of a salvo.
    /// </summary>
    void CommandableObjectEnd(CommandAbleExplosionObject exploded)
    {
        if (IsMine(exploded))
            Mark.GetBackMark();
    }

    void Hide(DeadType how) => Mark.GetBackMark();

    bool IsMine(CommandAbleExplosionObject fired) => fired.syncedDamSource == Tank;
}
