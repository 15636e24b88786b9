namespace Game.Battle.Lessons;

/// <summary>Lets a clip run from the start.</summary>
sealed class PlaysAtOnce : VComponent
{
    public required ClipPlayer Player { get; init; }

    protected override void OnStart() => Player.PlayForward();
}
