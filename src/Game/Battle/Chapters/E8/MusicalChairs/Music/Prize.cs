using Game.Battle.Levels;

namespace Game.Battle.Chapters.E8.Music;

/// <summary>The cube turns on the record, where nobody gets at it. When only one chair is left, it hops onto that.</summary>
sealed class Prize : VComponent
{
    /// <summary>Metres above the record, before its middle, and of its hop; and seconds that this takes.</summary>
    const float Above = 0.3f, Before = 0.6f, High = 2.5f, Flight = 0.9f;

    protected override void OnStart()
    {
        Object.Position = Scene.Find<RecordPlayer>()!.Object.Position + RecordPlayerModel.Record + new Vector3(0, Above, -Before);
        Run(Hop());
    }

    IEnumerator<Wait> Hop()
    {
        var game = Scene.Find<ChairGame>()!;
        yield return Wait.Until(() => game.Chairs.Count == 1 && GameOverDetector.Instance is { EnemiesLeft: 1 });
        var (start, end) = (Object.Position, game.Chairs[0].Place);
        for (var flown = 0f; flown < 1; flown += Time.Delta / Flight)
        {
            Object.Position = Vector3.Lerp(start, end, flown) + new Vector3(0, 4 * High * flown * (1 - flown), 0);
            yield return Wait.Frame;
        }
        Object.Position = end;
    }
}
