using Game.Battlefield.Props;
using Game.Combat.Projectiles;

namespace Game.Battle.Chapters.E6;

/// <summary>A goldfish floats about in a soap bubble. Whoever pricks that sees it flop on the floor, until it has blown another.</summary>
sealed class Goldfish : VComponent
{
    /// <summary>Of its bubble, in metres; and how near to that a shell has to burst.</summary>
    const float Radius = 3.3f, Near = 0.6f;

    /// <summary>How high it is in its bubble, and on the floor, and how far it bobs up and down, in metres.</summary>
    const float High = 3.8f, Low = 1.5f, Bob = 0.2f;

    /// <summary>Seconds for which it lies on the floor.</summary>
    const float Gasping = 4;

    /// <summary>Degrees.</summary>
    const float Flop = 22;

    Spring lift = new(26, 4);
    Bubble? bubble;

    public required SceneObject Look { get; init; }

    public static SceneObject Build(Vector3 at) => new("goldfish", at)
    {
        new("look", out var look, at: new(0, High, 0)) { Model.Of<GoldfishModel>().Stand() },
        new Obstacle { Size = new(5, 3, 5) },
        new Goldfish { Look = look },
    };

    protected override void OnEnable() => Strike.Felt += Feel;
    protected override void OnDisable() => Strike.Felt -= Feel;

    protected override void OnStart() => Blow();

    protected override void OnUpdate()
    {
        var time = (float)(Time.Now % 1000);
        lift.Follow(bubble == null ? Low - High : Bob * MathF.Sin(1.6f * time), Time.Delta);
        Look.LocalPosition = new(0, Math.Max(Low, High + lift.Value), 0);
        Look.LocalRotation = Space.Turn(0, 0, bubble == null ? Flop * MathF.Sin(17 * time) : 5 * MathF.Sin(1.1f * time));
        bubble?.Object.Position = Look.Position;
    }

    void Blow() => bubble = Bubble.Blow(Look.Position, Radius);

    void Feel(Strike strike)
    {
        if (bubble == null || Vector3.Distance(strike.Place, Look.Position) > Radius + Near)
            return;
        bubble.Burst();
        bubble = null;
        After(Gasping, Blow);
    }
}
