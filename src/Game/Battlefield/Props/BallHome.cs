namespace Game.Battlefield.Props;

/// <summary>Knows where the ball lay at first.</summary>
public sealed class BallHome : Component
{
    /// <summary>Metres from which it drops.</summary>
    const float Height = 6;

    Vector3 home;

    public bool IsOnItsWay { get; private set; }

    /// <summary>Drops it there.</summary>
    /// <param name="pause">Seconds until then.</param>
    public void Return(float pause)
    {
        IsOnItsWay = true;
        After(pause, () =>
        {
            IsOnItsWay = false;
            Object.Position = home + new Vector3(0, Height, 0);
            var body = Object.Get<Body>();
            (body.Velocity, body.AngularVelocity) = (default, default);
        });
    }

    protected override void OnCreate() => home = Object.Position;
}
