using Game.Combat.Damages;
using Game.Combat.Projectiles;

namespace Game.Battlefield.Props;

/// <summary>
/// Four barrels of powder around something, full to the brim, with their fuses tied together: one spark, and all go up. Only players can set them off, and no
/// push takes them away for long.
/// </summary>
static class PowderStore
{
    /// <param name="corner">Where one of the four stands, seen from the middle, in metres.</param>
    /// <param name="range">In which each of them hurts everybody, in metres.</param>
    public static SceneObject Around(Vector3 corner, float range) => new("store")
    {
        new Fuses(),
        from x in new[] { -1, 1 } from z in new[] { -1, 1 } select Barrel(corner * new Vector3(x, 1, z), range),
    };

    static SceneObject Barrel(Vector3 place, float range)
    {
        var barrel = Template.Draft("Props/Barrel");
        barrel.LocalPosition = place;
        var powder = barrel.Get<NetExplosionBarrel>();
        (powder.HeedsPlayersOnly, powder.damage.damage, powder.damage.range) = (true, 900, range);
        barrel.Get<Body>().IsTurnLocked = true;
        barrel.Add(new Rooted());
        return barrel;
    }

    /// <summary>A shell that bursts on the floor beside one of them is enough, and whatever stands between them, the first takes the others with it.</summary>
    sealed class Fuses : Component
    {
        /// <summary>Metres from the middle of a barrel to the shell that lights it, and how high that may burst at most.</summary>
        const float Beside = 1.8f, Floor = 0.3f;

        /// <summary>Seconds from one blast to the next.</summary>
        const float Next = 0.1f;

        NetExplosionBarrel[] barrels = [];

        protected override void OnStart()
        {
            barrels = [.. Object.FindAllBelow<NetExplosionBarrel>()];
            foreach (var barrel in barrels)
                barrel.onExploded += () => LightOthers(barrel.damage.By);
        }

        protected override void OnEnable() => Strike.Felt += Feel;
        protected override void OnDisable() => Strike.Felt -= Feel;

        void Feel(Strike strike)
        {
            foreach (var barrel in barrels)
                if (strike.Place.Y - barrel.Object.Position.Y < Floor && Vector3.Distance(barrel.Object.Position, strike.Place) < Beside)
                    barrel.SerSetOff(new(strike.Source));
        }

        void LightOthers(Shooter culprit)
        {
            var seconds = 0f;
            foreach (var barrel in barrels)
                if (!barrel.Exploded)
                    After(seconds += Next, () => barrel.SerSetOff(culprit));
        }
    }

    /// <summary>So heavy below that it stays upright, and slides back to its place.</summary>
    sealed class Rooted : Component
    {
        /// <summary>Metres per second for each metre that it is away.</summary>
        const float Pull = 5;

        /// <summary>Metres from its place at which a barrel is back there.</summary>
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
