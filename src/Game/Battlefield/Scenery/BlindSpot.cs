using Game.Battlefield.Props;

namespace Game.Battlefield.Scenery;

/// <summary>
/// A place that a great toy hides from whoever begins beside it. The computer's drivers keep out of it, and whoever is pushed in drives out again. For all others, for
/// shells and for eyes there is nothing.
/// </summary>
static class BlindSpot
{
    /// <param name="at">From the middle of the toy to that of the place, in metres: x and z.</param>
    /// <param name="size">Along x and z, in metres. Drivers keep a metre away from it, so it may be so much smaller than what the toy hides.</param>
    public static SceneObject Build(Vector2 at, Vector2 size) => new("blind spot", at: new(at.X, 0, at.Y)) { new Obstacle { Size = new(size.X, 1, size.Y), IsThere = false } };
}
