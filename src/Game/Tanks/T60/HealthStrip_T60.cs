using Game.Combat;
using Game.Combat.Strips;

namespace Game.Tanks.T60;

/// <summary>Also shows its player which of his guns are loaded, on a ring that turns as the tank does.</summary>
public sealed class HealthStrip_T60 : HealthStrip
{
    SceneObject? tankTrans;
    T60Turret? guns;

    /// <summary>Up is where the tank looks.</summary>
    public required UiObject cdRoot { get; init; }

    /// <summary>By the numbers of the guns.</summary>
    public required Icon[] Quarters { get; init; }

    protected override void ShowOwner(BaseLifeObject lo)
    {
        base.ShowOwner(lo);
        Parts.Magazine.Watch(null); // the ring says more
        (tankTrans, guns) = isHoledObject ? (lo.Object, lo.Object.FindBelow<T60Turret>()) : (null, null);
        cdRoot.Parent!.SetActive(guns != null);
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (tankTrans.Alive() is not { } tank || guns.Alive() is not { } turret || Camera.Main is not { } camera)
            return;
        for (var gun = 0; gun < Quarters.Length; gun++)
        {
            var loaded = turret.PauseOf(gun).CDPercent;
            (Quarters[gun].FillAmount, Quarters[gun].Color) = (loaded, CooldownCell.Light(loaded));
        }
        cdRoot.LocalRotation = Space.Turn(0, 0, -Space.Angle(camera.Object.Forward with { Y = 0 }, tank.Forward with { Y = 0 }, Vector3.UnitY));
    }
}
