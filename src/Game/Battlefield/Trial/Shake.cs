namespace Game.Battlefield.Trial;

/// <summary>Tells the camera how the ground trembles.</summary>
public static class Shake
{
    /// <summary>Where, and how hard: 1 is a large explosion.</summary>
    [field: ThreadStatic] public static event Action<Vector3, float>? Felt;

    public static void At(Vector3 place, float strength) => Felt?.Invoke(place, strength);
}
