using Game.Combat;
using Game.Combat.Strips;

namespace Game.Tanks.T101;

/// <summary>
/// Shows one life at a time. The player also sees whether his large gun is loaded and whether the bomb is still there and, as a mouse, how much longer his
/// magnet holds.
/// </summary>
public sealed class HealthStrip_T101 : HealthStrip
{
    T101Tank? own;

    public required CooldownCell MainGun { get; init; }
    public required CooldownCell Magnet { get; init; }

    public override void Init(BaseLifeObject lo)
    {
        base.Init(lo);
        Parts.Bar.Begin(lo.HPPercent, ((T101Tank)lo).MausTankCurrentHP);
    }

    public override void DisableStrip()
    {
        Watch(null);
        base.DisableStrip();
    }

    public override void SetHealthPercent(float percent, int dmg, int hp) =>
        base.SetHealthPercent(percent, dmg, lifeObject is T101Tank tank ? tank.MausTankCurrentHP : hp);

    protected override void ShowOwner(BaseLifeObject lo)
    {
        base.ShowOwner(lo);
        Watch(isHoledObject ? (T101Tank)lo : null);
    }

    void Watch(T101Tank? next)
    {
        own?.onSetToMausMode -= ShowGauges;
        own?.onOpenAdaptiveForce -= ShowMagnet;
        own = next;
        own?.onSetToMausMode += ShowGauges;
        own?.onOpenAdaptiveForce += ShowMagnet;
        ShowGauges();
        ShowMagnet(own is { AdaptiveForceFieldSwitch: true });
    }

    /// <summary>The giant takes its gun and its bomb with it.</summary>
    void ShowGauges()
    {
        var giant = own is { IsMouse: false } ? own : null;
        MainGun.Watch((giant?.turret as T101Turret)?.mainGunFireCD);
        Parts.SecondSkill.Watch(giant?.secondSkillCD);
    }

    void ShowMagnet(bool isOn) => Magnet.Watch(isOn ? own!.Object.Get<KickOrCling>().Force : null);
}
