namespace Game.Combat.RunningGear;

/// <summary>A point on a spring, which is drawn to a corner of a tank and swings around it.</summary>
/// <param name="isFront">Whether it carries the nose.</param>
/// <param name="dTarget">The corner, at rest.</param>
public sealed class Damper(bool isFront, SceneObject dTarget)
{
    /// <summary>Seconds: after a long frame it would fly away.</summary>
    const float LongestStep = 0.1f;

    /// <summary>How far it may rise, in metres: a hull is light while its tank falls, but nobody is to look below it.</summary>
    const float MostRise = 0.14f;

    Vector3 limit = new(0.01f, 0.5f, 0.01f);

    public bool front => isFront;
    public SceneObject target => dTarget;

    /// <summary>In the world.</summary>
    public Vector3 position { get; private set; } = dTarget.Position;

    public Vector3 currentVel { get; private set; }

    /// <summary>Stiffness along each axis.</summary>
    public Vector3 K { get; private set; } = new(50);

    /// <summary>Mass and damping.</summary>
    public float m { get; private set; } = 1;
    public float c { get; private set; } = 10;

    /// <summary>The way back to the corner.</summary>
    public Vector3 Vec => target.Position - position;

    /// <param name="ylimit">How far it may sink, in metres.</param>
    public void SetProperty(float k, float m, float c, float ylimit) => (K, this.m, this.c, limit.Y) = (new(k), m, c, ylimit);

    /// <summary>Pushes it up, or down below 0, by metres per second.</summary>
    public void AddVec(float v) => currentVel += target.Up * v;

    /// <summary>Lets it swing for a frame.</summary>
    public void Update()
    {
        if (target.IsDestroyed)
            return;
        var seconds = Math.Min(Time.Delta, LongestStep);
        currentVel += (Vec * K - c * currentVel) / m * seconds;
        var place = target.PointToLocal(position + currentVel * seconds);
        position = target.PointToWorld(Vector3.Clamp(place, -limit, limit with { Y = MostRise }));
    }
}
