namespace Game.Battlefield.Props;

/// <summary>
/// Four barrels of powder around something, full to the brim, with their fuses tied together: one spark, and all go up. Only players can set them off, and no
/// push takes them away for long.
/// </summary>
static class PowderStore
{
    /// <param name="corner">Where one of the four stands, seen from the middle, in metres.</param>
    /// <param name="damage">What each of them does to everybody within its range.</param>
    /// <param name="range">Metres.</param>
    public static SceneObject Around(Vector3 corner, int damage, float range) => new("store")
    {
        new Fuses(),
        from x in new[] { -1, 1 } from z in new[] { -1, 1 } select Barrel(corner * new Vector3(x, 1, z), damage, range),
    };

    static SceneObject Barrel(Vector3 place, int damage, float range)
    {
        var barrel = Template.Draft("Props/Barrel");
        barrel.LocalPosition = place;
        var powder = barrel.Get<NetExplosionBarrel>();
        (powder.HeedsPlayersOnly, powder.damage.damage, powder.damage.range) = (true, damage, range);
        barrel.Add(new Rooted());
        return barrel;
    }

    /// <summary>Whatever stands between them, the first takes the others with it.</summary>
    sealed class Fuses : Component
    {
        /// <summary>Seconds from one blast to the next.</summary>
        const float Next = 0.1f;

        protected override void OnStart()
        {
            var barrels = Object.FindAllBelow<NetExplosionBarrel>().ToArray();
            foreach (var first in barrels)
                first.onExploded += () =>
                {
                    var (culprit, seconds) = (first.damageSource, 0f);
                    foreach (var barrel in barrels)
                        if (!barrel.Exploded)
                            After(seconds += Next, () => barrel.SerSetOff(culprit));
                };
        }
    }

    /// <summary>So heavy below that it slides back to its place.</summary>
    sealed class Rooted : Component
    {
        /// <summary>Metres per second for each metre that it is away.</summary>
        const float Pull = 5;

        /// <summary>So near is near enough, in metres.</summary>
        const float Near = 0.05f;

        Vector3 home;
        Body body = null!;

        protected override void OnCreate() => (home, body) = (Object.Position, Object.Get<Body>());

        protected override void OnFixedUpdate()
        {
            if ((home - Object.Position) with { Y = 0 } is var way && way.Length() > Near)
                body.Velocity = way * Pull + new Vector3(0, body.Velocity.Y, 0);
        }
    }
}
