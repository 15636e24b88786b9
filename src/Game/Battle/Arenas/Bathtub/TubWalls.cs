/*
 * Builds the colliders that follow the shape given by Tub, and the two ducks. Build gathers them
 * under one object at the middle of the arena, so all places below are measured from there. The
 * ends must agree with Tub.FloorAt, by which the mosaic is drawn.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Bathtub;

/// <summary>What is solid in the tub and not on its map: the rising ends, the round corners and the ducks.</summary>
static class TubWalls
{
    public static SceneObject Build(Vector3 middle) => new("tub", at: middle) { Ends(), Corners(), Ducks() };

    static IEnumerable<SceneObject> Ends()
    {
        foreach (var way in new[] { -1, 1 })
        {
            (float X, float Y)[] side = [(Tub.Foot, 0), (Tub.Top, Tub.EndHeight), (Tub.Size.X / 2, Tub.EndHeight), (Tub.Size.X / 2, 0)];
            // Four points of the side view, at both long walls, make eight corners; a hull needs
            // no triangles.
            var corners = from point in side from z in new[] { -1, 1 } select new Vertex { Position = new(point.X * way, point.Y, z * Tub.Size.Y / 2) };
            yield return new("end") { new MeshCollider { IsHull = true, Mesh = new Mesh().Set([.. corners], []), Friction = 0.9f } };
        }
    }

    static IEnumerable<SceneObject> Ducks() =>
        from side in new[] { -1, 1 }
        select new SceneObject("duck", at: new Vector3(Tub.Duck.X, 0, Tub.Duck.Y) * side, turn: new(0, 90 - 90 * side, 0))
        {
            // The obstacle stays straight, while the rubber duck within is turned by 8 degrees.
            new Obstacle { Size = BathDuckModel.Size },
            new SceneObject("rubber", turn: new(0, 8, 0)) { Lively.Stand<BathDuckModel>() },
        };

    /// <summary>Each round corner is three walls.</summary>
    static IEnumerable<SceneObject> Corners()
    {
        const float Thickness = 3, Length = 2.6f;
        var middle = Tub.Size / 2 - new Vector2(Tub.Corner);
        for (var corner = 0; corner < 4; corner++)
            for (var i = 0; i < 3; i++)
            {
                // Walls stand at 22.5, 45 and 67.5 degrees of each quarter, so neither sine nor
                // cosine is 0 and their signs name the corner's centre. Half the thickness is
                // added below, so that the inner face touches the round.
                var angle = corner * 90 + 22.5f * (i + 1);
                var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(angle));
                var place = middle * new Vector2(MathF.Sign(cosine), MathF.Sign(sine)) + new Vector2(cosine, sine) * (Tub.Corner + Thickness / 2);
                yield return new("corner", at: new(place.X, 0, place.Y), turn: new(0, 90 - angle, 0))
                {
                    new Obstacle { Size = new(Length, Tub.Height, Thickness) },
                };
            }
    }
}
