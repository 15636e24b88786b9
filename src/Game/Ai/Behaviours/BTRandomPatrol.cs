using Game.Battle.Modes;

namespace Game.Ai.Behaviours;

/// <summary>Roams the whole map.</summary>
public sealed class BTRandomPatrol : BTRectPatrol
{
    protected override Vector3 GetNewPos() => GetRandomPosInGameScene();

    /// <summary>Any place on the ground of the map.</summary>
    public static Vector3 GetRandomPosInGameScene()
    {
        var middle = ChaosFightMode.Middle;
        var (sine, cosine) = MathF.SinCos(Chance.Between(0, MathF.Tau));
        var way = new Vector3(cosine, 0, sine);
        if (!World.Ray(middle, way, out var edge, Layer.Bound, length: 1000))
            return new(middle.X + Chance.Between(-20f, 20), 10, middle.Z + Chance.Between(-9f, 9));
        var place = middle + way * Chance.Between(0, Vector3.Distance(middle, edge.Point));
        return World.Ray(place, -Vector3.UnitY, out var ground, Layer.Default, length: 1000) ? ground.Point : place with { Y = 6 };
    }
}
