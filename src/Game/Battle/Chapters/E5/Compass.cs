namespace Game.Battle.Chapters.E5;

/// <summary>It lies on the bench, and knows no north: its needle follows the <see cref="Collector"/>.</summary>
sealed class Compass : VComponent
{
    SceneObject needle = null!;
    Collector? magnet;

    /// <summary>Degrees from the far side of the dial to the right.</summary>
    Spring turn = new(26, 2.4f);

    protected override void OnStart() => (needle, magnet) = (Object.Part("needle"), Scene.Find<Collector>());

    protected override void OnLateUpdate()
    {
        if (magnet.Alive() is { } there)
        {
            var way = (there.Object.Position - Object.Position) with { Y = 0 };
            turn.Follow(turn.Value + Space.Angle(Vector3.Transform(Vector3.UnitZ, needle.Rotation), way, Vector3.UnitY), Time.Delta);
        }
        needle.LocalRotation = Space.Turn(0, turn.Value);
    }
}
