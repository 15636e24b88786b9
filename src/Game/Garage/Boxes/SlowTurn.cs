namespace Game.Garage.Boxes;

/// <summary>Turns its object to and fro before the audience, so that one sees its face and both sides.</summary>
sealed class SlowTurn : VComponent
{
    /// <summary>Degrees to each side, and seconds for a whole turn there and back.</summary>
    const float Reach = 52, Beat = 7;

    Quaternion middle;
    float time;

    protected override void OnCreate() => middle = Object.LocalRotation;

    protected override void OnEnable() => time = 0;

    protected override void OnUpdate()
    {
        time += Time.RealDelta;
        Object.LocalRotation = middle * Space.Turn(0, -Reach * MathF.Cos(time / Beat * MathF.Tau));
    }
}
