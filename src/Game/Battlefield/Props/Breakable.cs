using Game.Battlefield.Trial;

namespace Game.Battlefield.Props;

/// <summary>Ends its object when that has no health left, with what belongs to it, and orders another one.</summary>
public sealed class Breakable : Component
{
    const float DeliveryTime = 14;

    Health health = null!;
    Vector3 home;

    /// <summary>What comes in its place later.</summary>
    public required string Template { get; init; }

    /// <summary>What flies off.</summary>
    public string? Debris { get; init; }

    public Sound? Sound { get; init; }

    /// <summary>Seconds from the last hit to the end.</summary>
    public float Fuse { get; init; }

    /// <summary>The damage that its own explosion does; 0 if it has none.</summary>
    public float Blast { get; init; }

    protected override void OnCreate() => (health, home) = (Object.Get<Health>(), Object.Position);

    protected override void OnEnable() => health.Broken += Light;
    protected override void OnDisable() => health.Broken -= Light;

    void Light()
    {
        if (Fuse > 0)
            After(Fuse, Burst);
        else
            Burst();
    }

    void Burst()
    {
        var place = Object.Position;
        if (Debris != null)
            Engine.Scenes.Template.Make(Debris, at: place);
        Sound?.PlayAt(place);
        Object.Destroy();
        Scene.Active.Add(new SceneObject("delivery", at: home) { new Delivery { Template = Template, Seconds = DeliveryTime } });
        if (Blast > 0)
            Explosions.Blow(place + new Vector3(0, 0.3f, 0), Blast);
    }
}
