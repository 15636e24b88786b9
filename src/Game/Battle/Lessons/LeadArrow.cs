using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.RunningGear;

namespace Game.Battle.Lessons;

/// <summary>Goes before the player's tank, and shows the way to the <see cref="TeachStep"/> that is to be done. It rests where he is there, and while light burns ahead.</summary>
public sealed class LeadArrow : VComponent
{
    /// <summary>Metres: before the tank, where the bar above it does not cover it, above its foot, and above the ground.</summary>
    const float Ahead = 3.3f, High = 0.3f, AboveGround = 0.1f;

    /// <summary>Metres from a mark at which one is almost there, and from other goals at which one sees them.</summary>
    const float AtMark = 3.4f, InSight = 9;

    /// <summary>How far down the way it looks, and how much farther nothing may burn, as a tank needs some to stop, in metres; and how often, in seconds.</summary>
    const float Foresight = 3, Beyond = 2, Interval = 0.25f;

    /// <summary>How eagerly it turns, for each second.</summary>
    const float Speed = 8;

    static readonly Vector3 Room = new(0.6f, 0.2f, 0.6f);

    readonly ShownWay shown = new();
    double nextLook;
    SceneObject? tankDamperRoot;
    Vector3 next;
    bool isFound, isBarred;

    /// <summary>Lets it hop, for as long as it is to be seen.</summary>
    public required ClipPlayer ani { get; init; }

    /// <summary>What is seen of it.</summary>
    public required SceneObject Look { get; init; }

    protected override void OnLateUpdate()
    {
        tankDamperRoot = tankDamperRoot.Alive() ?? BaseCampObject.localCampObject?.Object.FindBelow<DamperBody>()?.Object;
        var (here, wasSeen) = (tankDamperRoot?.Position ?? default, Look.IsActive);
        var goal = tankDamperRoot != null && TeachStep.currentTeachStep is { IsFinished: false } step ? step.Object.Position : here;
        var isNear = ((goal - here) with { Y = 0 }).Length() <= (TeachStep.currentTeachStep is { finishWay: FinishWay.OnTankEnter } ? AtMark : InSight);
        if (goal != here && (Time.Now > nextLook || !wasSeen && !isNear && !isBarred))
            Search(here, goal);
        Look.SetActive(goal != here && !isBarred && !(isNear && isFound));
        if (!Look.IsActive)
            return;
        Object.Rotation = Space.Slerp(Object.Rotation, Space.Look((next - here) with { Y = 0 }), wasSeen ? Math.Min(1, Speed * Time.Delta) : 1);
        var place = here + new Vector3(0, High, 0) + Object.Forward * Ahead;
        var isGround = World.SweepBox(place + new Vector3(0, 2, 0), Room, Object.Rotation, new(0, -100, 0), out var ground, [Layer.Default], triggers: false);
        Object.Position = place with { Y = Math.Max(place.Y, (isGround ? ground.Point.Y : 0) + AboveGround) };
        if (!ani.IsPlaying)
            ani.PlayForward();
    }

    void Search(Vector3 here, Vector3 goal)
    {
        (nextLook, isFound) = (Time.Now + Interval, shown.IsFound(here, goal));
        var first = TeachStep.currentTeachStep!.GoalFrom(here);
        var (place, ahead) = shown.Follow(here, first, Foresight);
        next = ahead != default ? place : first; // straight ahead if there is no way
        isBarred = BunkerTurret.IsLightBetween(here, place + ahead * Beyond);
    }
}
