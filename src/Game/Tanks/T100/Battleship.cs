using Game.Combat.RunningGear;
using Game.Combat.Skills;

namespace Game.Tanks.T100;

/// <summary>The Battleship unfolds. As a ship on land it can only turn, and its big guns fire at what is far away.</summary>
public sealed class Battleship : FormSkill<ShipOrder>
{
    /// <summary>How upright it must stand to unfold: up to 44 degrees off.</summary>
    const float LeastUpright = 0.72f;

    /// <summary>The share of the pause of the big guns that must be over before the form changes.</summary>
    const float LeastLoaded = 0.4f;

    /// <summary>Its player sees more of what is ahead of it: so many metres up, at most so many ahead, and after so many seconds.</summary>
    const float ViewHeight = 2, ViewReach = 10, ViewTime = 1.5f;

    DriversView view = null!;

    /// <summary>It begins to unfold (true), or is a tank again (false).</summary>
    public event Action<bool>? onStartOrFinishTrans;

    public required T100Turret Turret { get; init; }

    protected override TankForm Other { get; } = new() { Speed = 0, TurnLimit = 2 };

    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        Turret.battleShipCannonDamage.damage = ValueAt(level);
    }

    protected override ShipOrder Aim(Vector2 touch) =>
        new(!IsOn, VTool_Tank.GetWorldPointByScreenPoint(touch, Tank.Object, includeTankLayer: false), Tank.Object.Position);

    protected override bool IsPossible => Turret.battleShipGunFireCD.CDPercent >= LeastLoaded && (IsOn || Tank.Object.Up.Y >= LeastUpright);

    protected override IEnumerator<Wait> Change(bool on)
    {
        using var still = Tank.HoldStill();
        Run(Heave(on));
        if (on)
        {
            view.GoTo(new(0, ViewHeight, MathF.Min(ViewReach, Turret.DistanceOverGround(Order.targetPos))), ViewTime);
            onStartOrFinishTrans.Tell(true);
        }
        else
        {
            view.Back(ViewTime);
            Turret.IsTransState = false;
        }
        yield return Wait.Seconds(Folding.Play(on));
        Stand(on);
        if (!on)
            onStartOrFinishTrans.Tell(false);
    }

    protected override void Stand(bool on)
    {
        base.Stand(on);
        Turret.IsTransState = on;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        view = Tank.Object.Add(new DriversView());
    }

    /// <summary>The hull feels all of it: it ducks, each side dips as its waves drop, and the first swell lifts the bow.</summary>
    IEnumerator<Wait> Heave(bool on)
    {
        if (Tank.DumperBodyTrans?.Get<DamperBody>() is not { } hull)
            yield break;
        hull.Bump(0.6f);
        yield return Wait.Seconds(0.9f);
        hull.Left();
        yield return Wait.Seconds(0.15f);
        hull.Right();
        yield return Wait.Seconds(1.4f);
        hull.HeadUp(on);
    }
}
