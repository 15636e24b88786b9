namespace Game.Presentation.Cameras;

/// <summary>
/// Lets the camera of a battle lean towards where the player points, a quarter of the way: he sees more of what he drives at, and less of where he comes from.
/// It goes along the line from his tank to that place, so that his gun stays on it.
/// </summary>
public sealed class CameraLean : VComponent
{
    /// <summary>Of the way to there; and in metres, at most.</summary>
    const float Share = 0.25f, Most = 4;

    /// <summary>How eagerly it goes there, for each second.</summary>
    const float Speed = 3.5f;

    [field: ThreadStatic] public static CameraLean? instance { get => field.Alive(); private set; }

    /// <summary>Where the player points, in pixels from the lower left corner. Null if he does not.</summary>
    public Vector2? Goal { get; set; }

    /// <summary>Whether a skill shows what is ahead. Then the player would lose his tank from sight.</summary>
    bool IsSentAhead => Object.FindAbove<SmoothFollow>()?.Target?.Find<CameraFollowProxy>() is { IsEnabled: true };

    protected override void OnCreate() => instance = this;

    protected override void OnLateUpdate() => Object.LocalPosition = Space.Lerp(Object.LocalPosition, FindLean(), Speed * Time.Delta);

    /// <summary>The camera shows the same way to a pixel wherever it is: what it has leant already does not count.</summary>
    Vector3 FindLean()
    {
        if (Goal is not { } pixel || IsSentAhead || Camera.Main?.RayThrough(pixel).AtHeight(Object.Position.Y) is not { } place)
            return default;
        var lean = Object.Parent!.DirectionToLocal(place - Object.Position) * (Share / (1 - Share));
        return lean.Length() > Most ? lean.Normalised() * Most : lean;
    }
}
