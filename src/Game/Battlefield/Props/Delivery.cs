namespace Game.Battlefield.Props;

/// <summary>Drops a new thing where an old one was, as soon as the place is free.</summary>
public sealed class Delivery : Component
{
    const float DropHeight = 7, Room = 0.8f;

    public required string Template { get; init; }
    public required float Seconds { get; init; }

    protected override void OnStart() => Run(Bring());

    IEnumerator<Wait> Bring()
    {
        yield return Wait.Seconds(Seconds);
        var start = Object.Position + new Vector3(0, DropHeight, 0);
        while (World.SweepSphere(start, Room / 2, new(0, -DropHeight + Room, 0), out _, [Layer.Default, Layer.Tank], triggers: false))
            yield return Wait.Seconds(1);
        Engine.Scenes.Template.Make(Template, at: start);
        Object.Destroy();
    }
}
