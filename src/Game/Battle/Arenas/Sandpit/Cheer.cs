namespace Game.Battle.Arenas.Sandpit;

/// <summary>Swings two arms in turn, as one does who is glad about a castle.</summary>
sealed class Cheer : Component
{
    /// <summary>Degrees to each side, and seconds from one swing to the next.</summary>
    const float Swing = 7, Beat = 1.6f;

    Quaternion[] rest = [];

    /// <summary>They hang from their shoulders, and face z.</summary>
    public required SceneObject[] Arms { get; init; }

    protected override void OnStart() => rest = Array.ConvertAll(Arms, static arm => arm.LocalRotation);

    protected override void OnUpdate()
    {
        if (!Screen.IsWatched)
            return;
        var swing = Space.Turn(0, 0, Swing * MathF.Sin((float)(Time.Now % Beat) / Beat * MathF.Tau));
        foreach (var (i, arm) in Arms.Index())
            arm.LocalRotation = rest[i] * swing;
    }
}
