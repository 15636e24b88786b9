namespace Engine.Effects;

/// <summary>Destroys its object when all that passes here and below is over.</summary>
public sealed class EndsItself : Component
{
    readonly List<IPassing> parts = [];

    /// <summary>Lets what would go on and on, such as the smoke of a wreck, come to its end.</summary>
    public void Stop()
    {
        foreach (var particles in Object.FindAllBelow<Particles>(inactive: true))
            particles.Stop();
    }

    protected override void OnStart() => Object.FindAllBelow(inactive: true, into: parts);

    protected override void OnUpdate()
    {
        foreach (var part in parts)
            if (!part.IsOver)
                return;
        Object.Destroy();
    }
}
