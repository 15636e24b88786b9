using Game.Combat;
using Game.Combat.RunningGear;

namespace Game.Battle.Lessons;

/// <summary>Goes before the player's tank, and points to the <see cref="TeachStep"/> that is to be done. Where he is there, it rests.</summary>
public sealed class LeadArrow : VComponent
{
    /// <summary>Metres: before the tank, above its foot, and above the ground.</summary>
    const float Ahead = 2, High = 0.3f, AboveGround = 0.1f;

    /// <summary>Metres from a mark at which one is almost there, and from other goals at which one sees them.</summary>
    const float AtMark = 3.4f, InSight = 9;

    static readonly Vector3 Room = new(0.6f, 0.2f, 0.6f);

    SceneObject? tankDamperRoot;

    /// <summary>Lets it hop, for as long as it is to be seen.</summary>
    public required ClipPlayer ani { get; init; }

    /// <summary>What is seen of it.</summary>
    public required SceneObject Look { get; init; }

    protected override void OnLateUpdate()
    {
        tankDamperRoot = tankDamperRoot.Alive() ?? BaseCampObject.localCampObject?.Object.FindBelow<DamperBody>()?.Object;
        var way = tankDamperRoot != null && TeachStep.currentTeachStep is { IsFinished: false } step
            ? (step.Object.Position - tankDamperRoot.Position) with { Y = 0 } : default;
        Look.SetActive(way.Length() > (TeachStep.currentTeachStep is { finishWay: FinishWay.OnTankEnter } ? AtMark : InSight));
        if (!Look.IsActive)
            return;
        Object.Rotation = Space.Look(way);
        var place = tankDamperRoot!.Position + new Vector3(0, High, 0) + way.Normalised() * Ahead;
        var isGround = World.SweepBox(place + new Vector3(0, 2, 0), Room, Object.Rotation, new(0, -100, 0), out var ground, [Layer.Default], triggers: false);
        Object.Position = place with { Y = Math.Max(place.Y, (isGround ? ground.Point.Y : 0) + AboveGround) };
        if (!ani.IsPlaying)
            ani.PlayForward();
    }
}
