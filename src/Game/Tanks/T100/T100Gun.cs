namespace Game.Tanks.T100;

/// <summary>Raises and lowers a barrel of the big turret.</summary>
public sealed class T100Gun : Component
{
    /// <summary>Seconds in which it goes back to rest.</summary>
    const float Homing = 1;

    float from, to, time, duration;

    /// <summary>How far it can be raised, in degrees, and how low it points at what is below it.</summary>
    public float upLimitDegree { get; init; } = 51.4f;

    /// <inheritdoc cref="upLimitDegree"/>
    public float downLimitDegree { get; init; } = 11.4f;

    /// <summary>Degrees above the horizon.</summary>
    public float Elevation { get; private set; } = T100Model.Rest;

    /// <summary>Raises it towards a direction.</summary>
    /// <param name="way">Over the ground as x, and up as y.</param>
    /// <param name="seconds">That it takes.</param>
    public void LookTo(Vector2 way, float seconds) =>
        Turn(way.Y < 0 ? downLimitDegree : MathF.Min(upLimitDegree, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X))), seconds);

    /// <summary>Goes back to rest.</summary>
    public void TransformBack() => Turn(T100Model.Rest, Homing);

    protected override void OnLateUpdate()
    {
        if (time >= duration)
            return;
        time = MathF.Min(duration, time + Time.Delta);
        Elevation = float.Lerp(from, to, Ease.Smooth(time / duration));
        Object.LocalRotation = Space.Turn(-Elevation, 0);
    }

    void Turn(float degrees, float seconds) => (from, to, time, duration) = (Elevation, degrees, 0, seconds);
}
