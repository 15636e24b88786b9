namespace Game.Showcase;

/// <summary>Lets the tank on the stand hop: it flies up a little, lands heavily and rocks on its springs.</summary>
public sealed class TankSprings : VComponent
{
    /// <summary>How much it is drawn out in the air and pressed down on the ground, for each metre.</summary>
    const float Stretch = 0.7f, Squash = 1.9f;

    Spring height = new(260, 9);
    Vector3 ground;
    Quaternion rest;

    /// <summary>Metres that somebody holds it above the ground, and degrees that he has turned it.</summary>
    public (float Lift, float Turn) Held
    {
        get;
        set
        {
            field = value;
            Place();
        }
    }

    /// <param name="speed">Metres a second at which it leaves the ground.</param>
    public void Hop(float speed) => height.Push(speed);

    protected override void OnCreate() => (ground, rest) = (Object.LocalPosition, Object.LocalRotation);

    protected override void OnUpdate()
    {
        height.Follow(0, Time.RealDelta);
        Place();
    }

    void Place()
    {
        var (up, tall) = (MathF.Max(height.Value, 0), 1 + height.Value * (height.Value > 0 ? Stretch : Squash));
        Object.LocalPosition = ground + new Vector3(0, up + Held.Lift, 0);
        Object.LocalRotation = rest * Space.Turn(0, Held.Turn);
        Object.LocalScale = new(1 / MathF.Sqrt(tall), tall, 1 / MathF.Sqrt(tall));
    }
}
