using Game.Battlefield.Props;

namespace Game.Battle.Chapters.E7;

/// <summary>A hole for whatever is fired. Tanks go round it.</summary>
static class ShellHole
{
    /// <summary>Light, and so one sees from afar how deep it is.</summary>
    static readonly Paint Rim = new(0xEFFFF6, 0.1f, glow: 0.2f);

    /// <param name="parts">What else belongs to this one.</param>
    public static SceneObject Build(Vector3 place, params Component[] parts)
    {
        var hole = new SceneObject("hole", at: place)
        {
            new HoleModel { Rim = Rim }.Stand(),
            new("light", at: new(0, 0.4f, 0)) { new Glow { Color = Color.Hex(0xFF9A3A) * 0.16f, Radius = 2.6f } },
            new("rim", layer: Layer.TankBigBound) { new Obstacle { Size = new(2.4f, 1, 2.4f) } },
        };
        foreach (var part in parts)
            hole.Add(part);
        return hole;
    }
}
