namespace Game.Tanks.PuppetTank;

/// <summary>
/// A string that hangs from a cross. It lies on a part that reaches from there to a limb of the puppet, and stretches as that moves, or until it reaches whatever
/// else it is tied to.
/// </summary>
public sealed class PuppetRope : Component, IStaysOnModel
{
    /// <summary>In which it shoots there, or back.</summary>
    const float Seconds = 0.3f;

    float length, share;
    SceneObject? load;
    Vector3 knot;
    bool isTied;

    /// <summary>What hangs on it as a rule.</summary>
    public required SceneObject Limb { get; init; }

    /// <summary>After all that it hangs on and that hangs on it.</summary>
    protected override int Weight => -10;

    Vector3 Way => Object.Parent!.PointToLocal(load.Alive() is { } thing ? Space.Lerp(Limb.Position, thing.PointToWorld(knot), Ease.Out(share)) : Limb.Position)
        - Object.LocalPosition;

    /// <summary>Ties it to something.</summary>
    /// <param name="at">As seen from there.</param>
    public void Tie(SceneObject to, Vector3 at) => (load, knot, share, isTied) = (to, at, 0, true);

    public void Untie() => isTied = false;

    protected override void OnCreate() => length = Way.Length();

    protected override void OnEnable() => Stretch();

    protected override void OnLateUpdate()
    {
        share = Math.Clamp(share + (isTied ? Time.Delta : -Time.Delta) / Seconds, 0, 1);
        if (Screen.IsWatched)
            Stretch();
    }

    void Stretch()
    {
        var way = Way;
        (Object.LocalRotation, Object.LocalScale) = (Space.Look(way), new(1, 1, way.Length() / length));
    }
}
