using Game.Combat;

namespace Game.Battle.Hud;

/// <summary>Lets the player see a tank that is behind this panel, or only the strip above it: the panel grows faint for so long.</summary>
public sealed class FaintOverTanks : UiComponent
{
    /// <summary>What is left of the panel then, and how quickly that changes, for each second.</summary>
    const float Faint = 0.3f, Fading = 4;

    /// <summary>In units of the screen: how far above a tank its strip reaches, and how far the largest one reaches from its middle.</summary>
    const float Strip = 45, Reach = 150;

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
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life.hp > 0 && IsNear(life.Object) && ScreenPlace.Around(life.Object) is { } tank && Hides(tank))
                return true;
        return false;
    }

    /// <summary>Whether it is worth measuring.</summary>
    bool IsNear(SceneObject tank) => ScreenPlace.Of(tank) is { } middle && Rect.Area.Grow(Reach).Contains(Own(middle));

    /// <param name="tank">What it covers, in pixels.</param>
    bool Hides(Area tank)
    {
        var (low, high, panel) = (Own(tank.Min), Own(tank.Max), Rect.Area);
        return low.X < panel.Max.X && high.X > panel.Min.X && low.Y < panel.Max.Y && high.Y + Strip > panel.Min.Y;
    }

    /// <summary>A pixel in the measure of this panel.</summary>
    Vector2 Own(Vector2 pixel) => Rect.PointToLocal(new(pixel, 0)).AsVector2();
}
