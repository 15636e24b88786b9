namespace Game.Workshop.Things;

/// <summary>Water for a whole map.</summary>
[Resource("Construct/" + CMapCommon.WATER_ID)]
sealed class Basin : Template
{
    /// <summary>Metres: its waves are no matter of corners.</summary>
    const float Triangles = 3;

    /// <summary>A small one, until it knows how large the map is, in metres.</summary>
    static readonly Vector3 Sample = new(2.6f, 1.5f, 2.6f);

    protected override SceneObject Build(string name) => new(name)
    {
        new("surface", at: new(0, Sample.Y, 0)) { new Water { Shape = Water.Sheet(new(Sample.X, Sample.Z), static _ => 1, grain: 1.3f) }.As(out var surface) },
        new("glass", out var glass) { GlassBasin.Build(default, Sample) },
        new Construct_Water { isUnique = true, trangleL = Triangles, Surface = surface, Glass = glass },
    };
}
