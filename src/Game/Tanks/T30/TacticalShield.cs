using Game.Combat.Effects;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Skills;

namespace Game.Tanks.T30;

/// <summary>The Squire throws his shield before whoever needs it. There it stands for some seconds, and whatever hits it repairs the tank.</summary>
public sealed partial class TacticalShield : Skill<Aimed>
{
    /// <summary>How far it throws, in metres.</summary>
    const float MaxShieldRange = 4;

    /// <summary>Seconds for which it stands, and in which it flies there, and back.</summary>
    const float SHIELD_DURATION = 5, Flight = 0.4f;

    public required TacticalShieldCollider Shield { get; init; }

    /// <summary>Opens the shield, and raises the radar that looks over it.</summary>
    public required Folding Folding { get; init; }

    /// <summary>Where the tank is touched while it carries the shield.</summary>
    public Collider? Carried { get; set; }

    protected override int DueFrame => NetFrame.CurrentFrame;

    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        Shield.SetHealByLevel(level);
    }

    protected override bool GoesOn => IsAtWork;

    protected override Aimed Aim(Vector2 touch) => Tank.PointAt(touch);

    protected override bool Allows(ref Aimed order)
    {
        order = order.Within(MaxShieldRange, Tank);
        return true;
    }

    protected override void Do(in Aimed order) => Run(Stand(order));

    protected override void OnCreate()
    {
        base.OnCreate();
        Shield.onHit += SerMend;
    }

    /// <summary>No hit repairs more than it would have hurt: else friends with small guns would make the tank immortal. Clients would miss it: they often hear
    /// that a shell has burst before they see it.</summary>
    void SerMend(FlyerExplosionObject shell)
    {
        if (!Network.IsServer)
            return;
        var needsIt = Tank.hp > 0 && Tank.hp < Tank.maxHp;
        Tank.SerAPI_AddHP(Math.Min(Shield.addHP, shell.damage.damage + shell.damage.extraDamage));
        Ring(needsIt);
        RpcRing(needsIt);
    }

    /// <summary>Server to all others: it has been hit.</summary>
    [ClientCall(SkipHost = true)] public partial void RpcRing(bool mends);
    void OnRpcRing(bool mends) => Ring(mends);

    void Ring(bool mends)
    {
        Shield.Ring();
        if (mends && Config.activateFX)
            Template.Make(Mending.Path, parent: Tank.Object);
    }

    IEnumerator<Wait> Stand(Aimed order)
    {
        var (shield, mount) = (Shield.Object, Shield.Object.Parent!);
        var (place, turn) = (shield.LocalPosition, shield.LocalRotation);
        var (way, spin) = (shield.Get<GoToPosition>(), shield.Get<GoToRotation>());
        try
        {
            Tank.TakeOff(shield);
            Shield.OnFlyOut();
            Carried?.IsEnabled = false;
            way.GoTo(order.from, Flight);
            spin.RotateTo(Space.Look(order.way), Flight);
            Folding.Play(true);
            yield return Wait.Seconds(Flight);
            Shield.Open();
            yield return Wait.Seconds(SHIELD_DURATION);
            Shield.Close();
            Folding.Play(false);
            way.GoTo(mount, Flight);
            spin.RotateTo(mount, Flight);
            yield return Wait.Seconds(Flight + Time.Step);
            shield.SetParent(mount);
            (shield.LocalPosition, shield.LocalRotation) = (place, turn);
            Carried?.IsEnabled = true;
            Shield.OnFlyBack();
        }
        finally
        {
            if (shield.Parent != mount)
                Shield.Fall(); // its tank is dead
        }
    }
}
