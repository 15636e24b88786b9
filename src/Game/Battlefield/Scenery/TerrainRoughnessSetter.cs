namespace Game.Battlefield.Scenery;

/// <summary>Knows how soft the ground of the scene is: what drives there leaves prints accordingly.</summary>
public sealed class TerrainRoughnessSetter : VComponent
{
    [field: ThreadStatic] public static TerrainRoughnessSetter? instance { get; private set; }

    public required Terrain Terrain { get; init; }

    /// <returns>From 0, hard or not of this map, to 1.</returns>
    public float GetRoughnessByPos(Vector3 pos) => Terrain.FindStuff(pos, Vector3.UnitY) switch
    {
        Stuff.Sand => 1,
        Stuff.Grass => 0.7f,
        _ => 0,
    };

    protected override void OnCreate() => instance = this;
}
