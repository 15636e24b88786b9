using Game.Battlefield.Props;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E8.Flying;

/// <summary>While a level counts down, a duck on a balloon drifts against something sharp, and shows what comes of that.</summary>
sealed class FirstFlight : Component
{
    /// <summary>Seconds until it touches that, and until it comes down.</summary>
    const float Drift = 2.2f, Flight = 1.9f;

    /// <summary>Metres from its foot to where it is held.</summary>
    const float Hang = 0.9f;

    public required Vector3 From { get; init; }
    public required Vector3 Sharp { get; init; }
    public required Vector3 To { get; init; }

    Spring squash = new(140, 7);

    /// <param name="to">Where it comes down.</param>
    public static SceneObject Build(Vector3 player, Vector3 sharp, Vector3 to) => new("first flight", at: player + new Vector3(3.5f, 3, 2))
    {
        new SceneObject("duck", at: new(0, -Hang, 0), scale: new(0.8f)) { Model.Of<DuckModel>().Stand() },
        Balloon.Build(0, at: new(0, 0.4f, 0)),
        new FirstFlight { From = player + new Vector3(3.5f, 3, 2), Sharp = sharp, To = to + new Vector3(0, Hang, 0) },
    };

    protected override void OnStart() => Run(Fly());

    IEnumerator<Wait> Fly()
    {
        var balloon = Object.FindBelow<Balloon>()!;
        for (var seconds = 0f; seconds < Drift; seconds += Time.Delta)
        {
            Object.Position = Vector3.Lerp(From, Sharp, Ease.Smooth(seconds / Drift)) + new Vector3(0, 0.25f * MathF.Sin(3 * seconds), 0);
            yield return Wait.Frame;
        }
        PartySounds.Flutter.PlayAt(Object.Position);
        var way = new Loops(Object.Position, To);
        for (var seconds = 0f; seconds < Flight; seconds += Time.Delta)
        {
            (Object.Position, Object.Rotation) = (way.PlaceAt(seconds / Flight), way.TurnAt(seconds / Flight));
            balloon.Object.LocalScale = new(1 - 0.8f * seconds / Flight);
            yield return Wait.Frame;
        }
        balloon.Object.Destroy();
        (Object.Position, Object.Rotation) = (To, Space.Turn(0, 200));
        BattlefieldSounds.Squeak.PlayAt(To);
        squash.Push(-9);
        for (var seconds = 0f; seconds < 1.5f; seconds += Time.Delta)
        {
            squash.Follow(0, Time.Delta);
            Object.LocalScale = new(1 - squash.Value / 2, 1 + squash.Value, 1 - squash.Value / 2);
            yield return Wait.Frame;
        }
    }
}
