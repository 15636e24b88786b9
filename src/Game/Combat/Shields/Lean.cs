namespace Game.Combat.Shields;

/// <summary>What stands upright is a thin line from above. So it leans a little, and whoever looks sees one of its sides. Nothing else notices.</summary>
public struct Lean
{
    /// <summary>How far, and how quickly in a second.</summary>
    const float Most = 26, Speed = 110;

    /// <summary>Of the wall's pitch: below 0 it shows its front, above its back.</summary>
    public float Degrees { get; private set; }

    /// <param name="wall">Its forward is where it looks.</param>
    /// <param name="stands">Whether it does, or lies on its tank.</param>
    public void Follow(SceneObject wall, bool stands)
    {
        var ahead = wall.Forward;
        var wanted = !stands || Math.Abs(ahead.Y) > 0.5f || Camera.Main is not { } camera ? 0
            : Vector3.Dot(ahead, (camera.Object.Forward with { Y = 0 }).Normalised()) > -0.2f ? Most : -Most;
        Degrees += Math.Clamp(wanted - Degrees, -Speed * Time.Delta, Speed * Time.Delta);
    }
}
