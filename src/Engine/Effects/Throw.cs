namespace Engine.Effects;

/// <summary>The way of something solid that is thrown, turns in the air, bounces and comes to rest.</summary>
/// <param name="Spin">The axis it turns about, with a length in radians a second.</param>
/// <param name="Ground">The height at which it comes to rest.</param>
readonly record struct Throw(Vector3 From, Vector3 Velocity, Vector3 Spin, float Ground)
{
    /// <summary>Metres a second, each second: toys fall fast.</summary>
    const float Fall = 22;

    /// <summary>The shares of its speed that it keeps in a bounce, upwards and along the ground.</summary>
    const float Lift = 0.38f, Slide = 0.55f;

    const int Bounces = 3;

    public (Vector3 Place, Quaternion Turn) At(float age)
    {
        var (place, velocity, turned) = (From, Velocity, 0f);
        var spin = 1f;
        for (var bounce = 0; bounce <= Bounces; bounce++)
        {
            var flight = (velocity.Y + MathF.Sqrt(Math.Max(0, velocity.Y * velocity.Y + 2 * Fall * (place.Y - Ground)))) / Fall;
            var time = Math.Min(age, flight);
            place += velocity * time;
            place.Y -= Fall / 2 * time * time;
            turned += spin * time;
            age -= time;
            if (age <= 0)
                break;
            place.Y = Ground;
            velocity = new(velocity.X * Slide, (Fall * flight - velocity.Y) * Lift, velocity.Z * Slide);
            spin *= Slide;
        }
        var speed = Spin.Length();
        return (place, speed > 0 ? Quaternion.CreateFromAxisAngle(Spin / speed, speed * turned) : Quaternion.Identity);
    }
}
