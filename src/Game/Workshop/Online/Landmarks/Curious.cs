using Game.Combat;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Turns a head after the player's tank, as long as that is near. It looks ahead if nobody is.</summary>
sealed class Curious : Component
{
    /// <summary>Seconds for which it looks where something has come from.</summary>
    const float Attention = 1.5f;

    Spring turn = new(9, 5);
    Vector3 source;
    double heedsUntil;

    public required SceneObject Head { get; init; }

    /// <summary>How far it turns, in degrees.</summary>
    public float Most { get; init; } = 180;

    /// <summary>From how far away somebody is interesting, in metres.</summary>
    public float Far { get; init; } = 26;

    /// <summary>How far it looks past the tank, towards the camera, so that one sees its face: 1 is right into it, and more is far past it.</summary>
    public float Wink { get; init; }

    Vector3? Interest => Time.Now < heedsUntil ? Object.Position + source
        : BaseCampObject.localCampObject?.Object.Position is { } tank ? Vector3.Lerp(tank, Camera.Main?.Object.Position ?? tank, Wink) : null;

    /// <summary>Something has come from there: it looks that way for a moment, whoever is near.</summary>
    /// <param name="way">In the world.</param>
    public void Heed(Vector3 way) => (source, heedsUntil) = (way, Time.Now + Attention);

    protected override void OnUpdate()
    {
        var way = Interest is { } place ? Object.PointToLocal(place) with { Y = 0 } : default;
        var wanted = way != default && way.Length() < Far ? Math.Clamp(Space.Angle(Vector3.UnitZ, way, Vector3.UnitY), -Most, Most) : 0;
        if (Most >= 180)
            wanted += 360 * MathF.Round((turn.Value - wanted) / 360); // the short way round
        turn.Follow(wanted, Time.Delta);
        Head.LocalRotation = Space.Turn(0, turn.Value);
    }
}
