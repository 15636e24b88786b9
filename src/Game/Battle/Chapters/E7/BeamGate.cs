using Game.Combat.Lasers;

namespace Game.Battle.Chapters.E7;

/// <summary>Where a beam leaves the upper side of the moon, as shells do, and comes back somewhere else. It is thin: what only passes by goes on as if nothing were there.</summary>
sealed class BeamGate : Component, ILaserHitHolder
{
    /// <summary>Metres.</summary>
    public const float Thickness = 0.02f;
    const float Clearance = 0.05f;

    /// <summary>Finds where a beam comes back that gets here, and its direction there; no direction if it ends. Null if it passes by.</summary>
    public required Func<Vector3, Vector3, (Vector3 Place, Vector3 Way)?> Leads { get; init; }

    /// <param name="size">Metres; one of them is <see cref="Thickness"/>.</param>
    public static SceneObject Build(Vector3 at, Vector3 size, Func<Vector3, Vector3, (Vector3 Place, Vector3 Way)?> leads, float yaw = 0) =>
        new("beam gate", at: at, turn: new(0, yaw, 0), layer: Layer.IgnoreCameraRays, tag: "Reflector")
        {
            new BoxCollider { Size = size, Center = new(0, size.Y / 2, 0), IsTrigger = true },
            new BeamGate { Leads = leads },
        };

    public void OnLaserHitAndOut(Vector3 dir, Vector3 hitPoint, Vector3 hitNormal, out Vector3 outPoint, out Vector3 outDir) =>
        (outPoint, outDir) = Leads(hitPoint, dir) ?? (hitPoint + dir * Clearance, dir);
}
