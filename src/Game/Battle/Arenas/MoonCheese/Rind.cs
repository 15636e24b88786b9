using Game.Battlefield.Props;

namespace Game.Battle.Arenas.MoonCheese;

/// <summary>The round wall at the edge of the cheese.</summary>
static class Rind
{
    /// <summary>Metres from the middle to its inside, how thick it is, and how high.</summary>
    public const float Radius = 27, Thickness = 2.6f, Height = 1.6f;

    /// <summary>How high nothing gets over it, in metres: here one jumps far.</summary>
    const float Sky = 20;

    public static SceneObject Build(Vector3 middle)
    {
        const int Parts = 36;
        const float Length = MathF.Tau * (Radius + Thickness) / Parts;
        return new("rind", at: middle)
        {
            from i in Enumerable.Range(0, Parts)
            let way = Space.Turn(0, i * 360f / Parts)
            select new SceneObject("part", at: Vector3.Transform(new(0, 0, Radius + Thickness / 2), way), turn: new(0, i * 360f / Parts, 0))
            {
                new Obstacle { Size = new(Length, Height, Thickness) },
                new("edge", layer: Layer.Bound) { new BoxCollider { Size = new(Length, Sky, Thickness), Center = new(0, Sky / 2, 0) } },
            },
        };
    }
}
