namespace Game.Framework.Motion;

/// <summary>Turns its object to a heading, and can keep it level on the way.</summary>
public sealed class GoToRotationHorizontal : GoToRotation
{
    bool keepHorizontal;

    protected override Quaternion Goal => keepHorizontal ? Level(base.Goal) : base.Goal;

    public void SetHorizontalMode(bool h) => keepHorizontal = h;

    static Quaternion Level(Quaternion turn) => Space.Look(Vector3.Transform(Vector3.UnitZ, turn) with { Y = 0 });
}
