namespace Game.Presentation.Cameras;

/// <summary>
/// Lets the camera of a battle lean towards where the player points, a quarter of the way: he sees more of what he drives at, and less of where he comes from.
/// It goes along the line from his tank to that place, so that his gun stays on it. Near the edge of the map it stays behind: outside there is nothing to fight for.
/// </summary>
public sealed class CameraLean : VComponent
{
    /// <summary>Of the way to there; and in metres, at most.</summary>
    const float Share = 0.25f, Most = 4;

    /// <summary>How eagerly it goes there, for each second.</summary>
    const float Speed = 3.5f;

    /// <summary>How far the middle of the picture stays inside the sides of the map, and inside the edge behind the player, in metres as <see cref="CameraZoom"/> usually has it.</summary>
    const float Aside = 14, Behind = 12.5f;

    /// <summary>How far beside the tank the middle of the picture may be, and how far ahead of it, in the same metres: on a map without a rim somebody begins at its very edge.</summary>
    const float Widest = 12.5f, Farthest = 5;

    CameraZoom? zoom;
    Vector3 lean;

    [field: ThreadStatic] public static CameraLean? instance { get => field.Alive(); private set; }

    /// <summary>Where the player points, in pixels from the lower left corner. Null if he does not.</summary>
    public Vector2? Goal { get; set; }

    /// <summary>The size of the map round the middle of the scene, in metres. Null if it has no end.</summary>
    public Vector2? Map { get; set; }

    /// <summary>So much more of the edge behind the player is seen, in metres: there is something on it.</summary>
    public float Foreground { get; set; }

    /// <summary>How many times as much as usually is to be seen.</summary>
    float Wide => (zoom ??= Object.FindBelow<CameraZoom>())!.Distance / CameraZoom.Usual;

    /// <summary>What a skill has sent ahead of the tank. Whoever leant from there, too, would lose his tank from sight.</summary>
    CameraFollowProxy? Scout => Object.FindAbove<SmoothFollow>()?.Target?.Find<CameraFollowProxy>() is { IsEnabled: true } proxy ? proxy : null;

    protected override void OnCreate() => instance = this;

    /// <summary>Puts the camera at once where it is while the player points nowhere.</summary>
    public void Rest() => Go(FindInside());

    protected override void OnLateUpdate()
    {
        var inside = FindInside();
        lean = Space.Lerp(lean, FindLean(inside), Speed * Time.Delta);
        Go(inside + lean);
    }

    void Go(Vector3 way)
    {
        var wide = Wide;
        var sent = Scout is { } scout ? Object.Parent!.DirectionToLocal(scout.FromTank).Z : 0;
        Object.LocalPosition = new(Math.Clamp(way.X, -Widest * wide, Widest * wide), way.Y, Math.Min(way.Z, Farthest * wide - sent));
    }

    /// <summary>The way from the tank to the nearest place round which hardly anything is to be seen but the map.</summary>
    Vector3 FindInside()
    {
        if (Map is not { } map)
            return default;
        var (rig, wide) = (Object.Parent!, Wide);
        var (right, ahead) = (new Vector2(rig.Right.X, rig.Right.Z), new Vector2(rig.Forward.X, rig.Forward.Z));
        var place = new Vector2(rig.Position.X, rig.Position.Z);
        var (x, z) = (Vector2.Dot(place, right), Vector2.Dot(place, ahead));
        var side = MathF.Max(0, Vector2.Dot(Vector2.Abs(right), map / 2) - Aside * wide);
        var back = MathF.Min(0, (Behind - Foreground) * wide - Vector2.Dot(Vector2.Abs(ahead), map / 2));
        return new(Math.Clamp(x, -side, side) - x, 0, Math.Max(back - z, 0));
    }

    /// <summary>The camera shows the same way to a pixel wherever it is: what it has leant already does not count.</summary>
    Vector3 FindLean(Vector3 inside)
    {
        if (Goal is not { } pixel || Scout != null || Camera.Main?.RayThrough(pixel).AtHeight(Object.Position.Y) is not { } place)
            return default;
        var lean = (Object.Parent!.DirectionToLocal(place - Object.Position) + inside) * (Share / (1 - Share));
        return lean.Length() > Most ? lean.Normalised() * Most : lean;
    }
}
