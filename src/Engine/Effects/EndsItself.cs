namespace Engine.Effects;

/// <summary>Destroys its object when all that passes here and below is over.</summary>
public sealed class EndsItself : Component
{
    readonly List<IPassing> parts = [];

    protected override void OnStart() => Object.FindAllBelow(inactive: true, into: parts);

    protected override void OnUpdate()
    {
        foreach (var part in parts)
            if (!part.IsOver)
                return;
        Object.Destroy();
    }
}
