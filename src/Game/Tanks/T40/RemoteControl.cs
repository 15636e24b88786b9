using Game.Combat;
using Game.Combat.Driving;
using Game.Combat.Frames;
using Game.Combat.Missiles;
using Game.Combat.Projectiles;
using Game.Combat.Skills;

namespace Game.Tanks.T40;

/// <summary>The dish of the Big Ear nods to a place, and all its missiles in flight turn there: what has missed comes back, and hits from behind.</summary>
public sealed class RemoteControl : Skill<Place, Retarget>
{
    /// <summary>Seconds for which the dish looks there, and for which its driver sees the place marked.</summary>
    const float Look = 2.4f, Marked = 3;

    /// <summary>How eagerly the dish turns, for each second.</summary>
    const float Eagerness = 9;

    MarkController mark = null!;
    Routine? nod, marking;

    public required Folding Dish { get; init; }

    /// <summary>What the dish turns on.</summary>
    public required SceneObject Antenna { get; init; }

    protected override int DueFrame => NetFrame.CurrentFrame;

    /// <summary>The sky is no place to fly to.</summary>
    protected override Place Aim(Vector2 touch) => Tank.turret is { } turret
        && VTool_Tank.GetWorldHitByScreenPoint(touch, ignoreTankLayer: true) is { Collider: not null } hit
            ? new(turret.GetPropertyFirePosition(hit)) : new(new(float.NaN));

    protected override bool Allows(ref Place order) => Tank.CanMean(order.at);

    protected override Retarget Answer(in Place order) => new(order.at, NetFrame.CurrentFrame + (int)MathF.Round(Dish.Length / Time.Step));

    protected override void Do(in Retarget deed)
    {
        RCMissileTriggerManager.instance?.SetRCTriggerCommand(deed.at, deed.frame, Tank);
        nod?.Stop();
        nod = Run(Nod(deed.at));
        if (BaseCampObject.localCampObject != Tank)
            return;
        marking?.Stop();
        marking = Run(Mark(deed.at));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        mark = Tank.Object.Add(MarkController.Make()).Get<MarkController>();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        RCMissileTriggerManager.OnMissileControlCommand += Hear;
    }

    protected override void OnDisable()
    {
        RCMissileTriggerManager.OnMissileControlCommand -= Hear;
        base.OnDisable();
    }

    /// <summary>Each missile that turns now answers: one sees which have heard.</summary>
    void Hear(RemoteMissileControlCommand order)
    {
        if (order.tankBody != Tank || !Config.activateFX)
            return;
        foreach (var shell in FlyerExplosionObject.IShellPool)
            if (shell is HomingMissile { ifLuanched: true, Exploded: false } missile && missile.damageSource == Tank.Object)
                Template.Make(Signal.Path, at: missile.Object.Position, turn: Space.Degrees(Space.Look(order.targetPos - missile.Object.Position)));
    }

    IEnumerator<Wait> Nod(Vector3 place)
    {
        Dish.Play(true);
        for (var time = 0f; time < Look; time += Time.Delta)
        {
            var way = Antenna.Parent!.PointToLocal(place) with { Y = 0 };
            Turn(Space.Look(way));
            yield return Wait.Frame;
        }
        for (var left = Dish.Play(false); left > 0; left -= Time.Delta)
        {
            Turn(Quaternion.Identity);
            yield return Wait.Frame;
        }
        Antenna.LocalRotation = Quaternion.Identity;

        void Turn(Quaternion goal) => Antenna.LocalRotation = Space.Slerp(Antenna.LocalRotation, goal, Eagerness * Time.Delta);
    }

    /// <summary>If the tank is gone before, so is its mark.</summary>
    IEnumerator<Wait> Mark(Vector3 place)
    {
        mark.PutMarkTo(Pointing.GroundAt(place)); // missiles aim higher than that
        yield return Wait.Seconds(Marked);
        mark.GetBackMark();
    }
}
