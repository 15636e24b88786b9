using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Driving;

namespace Game.Battle.Chapters.E7;

/// <summary>Whoever fires with a key while his tank looks at the edge, and at nobody, fires over it.</summary>
sealed class EdgeMark : VComponent
{
    /// <summary>So high a gun fires, in metres.</summary>
    const float Level = 0.9f;

    /// <summary>The cosine of the angle at which somebody counts as before him, and how near he must be, in metres.</summary>
    const float Before = 0.4f, Near = 17;

    protected override void OnCreate() => Object.Add(new Bullseye { Height = Level, IsSpent = HasFoeAhead });

    protected override void OnUpdate()
    {
        if (BaseCampObject.localCampObject is { } player)
            Object.Position = Orbit.Through(player.Object.Position, player.Object.Forward) is var ahead ? ahead.At(ahead.Edge, height: 0).Place : default;
    }

    static bool HasFoeAhead() => BaseCampObject.localCampObject is not { } player
        || Foes.Alive.Any(foe => foe.Object.Position - player.Object.Position is var way && way.Length() < Near && Vector3.Dot(way.Normalised(), player.Object.Forward) > Before);
}
