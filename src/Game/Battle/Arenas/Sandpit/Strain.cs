namespace Game.Battle.Arenas.Sandpit;

/// <summary>Sways a load from side to side, as one does who holds up too much.</summary>
sealed class Strain : Component
{
    /// <summary>Degrees to each side, and seconds from one swing to the next.</summary>
    const float Swing = 2.5f, Beat = 1.6f;

    Quaternion rest;

    /// <summary>It hangs from where it turns, and faces z.</summary>
    public required SceneObject Load { get; init; }

    protected override void OnStart() => rest = Load.LocalRotation;

    protected override void OnUpdate()
    {
        if (Screen.IsWatched)
            Load.LocalRotation = rest * Space.Turn(0, 0, Swing * MathF.Sin((float)(Time.Now % Beat) / Beat * MathF.Tau));
    }
}
