using Game.Combat;

namespace Game.Battle.Hud;

/// <summary>Lets the player see a tank that is behind this panel, or only the strip above it: the panel grows faint for so long.</summary>
public sealed class FaintOverTanks : UiComponent
{
    /// <summary>What is left of the panel then, and how quickly that changes, for each second.</summary>
    const float Faint = 0.3f, Fading = 4;

    /// <summary>Metres from the ground to the middle of a tank.</summary>
    const float Middle = 0.6f;

    /// <summary>So many pixels from there one sees the tank, and the strip above it.</summary>
    static readonly Vector2 Tank = new(42), Strip = new(42, 95);

    float strength = 1;

    public required UiGroup Group { get; init; }

    /// <summary>How much of the panel is to be seen where nobody is behind it: whoever shows and hides it sets this, and not the group.</summary>
    public float Alpha { get; set; } = 1;

    protected override void OnUpdate()
    {
        var wanted = HidesSomebody() ? Faint : 1;
        strength += Math.Clamp(wanted - strength, -Fading * Time.RealDelta, Fading * Time.RealDelta);
        Group.Alpha = Alpha * strength;
    }

    bool HidesSomebody()
    {
        if (Camera.Main is not { } camera)
            return false;
        var (low, high) = (Rect.PointToWorld(new(Rect.Area.Min - Strip, 0)), Rect.PointToWorld(new(Rect.Area.Max + Tank, 0)));
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life.hp > 0 && camera.ToScreen(life.Object.Position + new Vector3(0, Middle, 0)) is { Z: > 0 } place && place.X > low.X && place.X < high.X && place.Y > low.Y && place.Y < high.Y)
                return true;
        return false;
    }
}
