using Game.Combat.Effects;
using Game.Combat.RunningGear;

namespace Game.Combat.Marks;

/// <summary>
/// Gives a tank the places that leave prints: one below each track, and what else touches the ground. It lies on the hull, and is gone once that is done.
/// </summary>
public sealed class SkidMarkSetter : VComponent
{
    /// <summary>Metres above the wheels, so that the ground is below.</summary>
    const float Lift = 0.01f;

    public SceneObject[] extraSkidMarkOrigions { get; init; } = [];

    /// <summary>Whether only the extra places leave prints.</summary>
    public bool dontAutoGenerateSkidMark { get; init; }

    /// <summary>Of the prints, in metres.</summary>
    public float width { get; init; } = 0.35f;

    protected override void OnStart()
    {
        if (Config.activateFX)
            AddOrigins();
        Object.Remove(this);
    }

    void AddOrigins()
    {
        if (!dontAutoGenerateSkidMark && Object.Find<DamperBody>() is { } hull)
        {
            AddOrigin("LeftSkidMark", (hull.targetFl.Position + hull.targetBl.Position) / 2);
            AddOrigin("RightSkidMark", (hull.targetFr.Position + hull.targetBr.Position) / 2);
        }
        for (var i = 0; i < extraSkidMarkOrigions.Length; i++)
            AddOrigin($"ExtraSkilMark_{i}", extraSkidMarkOrigions[i].Position);
    }

    void AddOrigin(string name, Vector3 place)
    {
        var parent = Object.Parent!;
        parent.Add(new SceneObject(name, at: parent.PointToLocal(place) + new Vector3(0, Lift, 0))
        {
            new Particles { Recipe = Dust.OfTrack, IsEnabled = false }.As(out var dust),
            new SkidMarkOrigin { setTheWidth = width, dust = dust },
        });
    }
}
