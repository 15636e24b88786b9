namespace Game.Battlefield.Props;

/// <summary>Ends its object when that has no health left, with what belongs to it, and orders another one.</summary>
public sealed class Breakable : Component
{
    const float DeliveryTime = 14;

    Fragile health = null!;
    Vector3 home;

    /// <summary>What comes in its place later.</summary>
    public required string Template { get; init; }

    /// <summary>What flies off.</summary>
    public string? Debris { get; init; }

    public Sound? Sound { get; init; }

    protected override void OnCreate() => (health, home) = (Object.Get<Fragile>(), Object.Position);

    protected override void OnEnable() => health.Broken += Burst;
    protected override void OnDisable() => health.Broken -= Burst;

    void Burst()
    {
        var place = Object.Position;
        if (Debris != null)
            Engine.Scenes.Template.Make(Debris, at: place);
        Sound?.PlayAt(place);
        Object.Destroy();
        Scene.Active.Add(new SceneObject("delivery", at: home) { new Delivery { Template = Template, Seconds = DeliveryTime } });
    }
}
