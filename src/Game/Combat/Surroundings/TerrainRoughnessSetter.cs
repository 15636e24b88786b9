namespace Game.Combat.Surroundings;

/// <summary>Knows how soft the ground of the scene is: what drives there leaves prints accordingly.</summary>
public sealed class TerrainRoughnessSetter : VComponent
{
    [field: ThreadStatic] public static TerrainRoughnessSetter? instance { get => field.Alive(); private set; }

    /// <summary>The ground's own answer.</summary>
    public required Func<Vector3, float> Roughness { get; init; }

    /// <returns>From 0, hard or not of this map, to 1.</returns>
    public float GetRoughnessByPos(Vector3 pos) => Roughness(pos);

    protected override void OnCreate() => instance = this;
}
