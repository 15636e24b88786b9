namespace Game.Tanks.KongFuTank;

/// <summary>Lets a fighter shine while he does more than strike: in gold, or in the colour of what protects him.</summary>
public sealed class Aura : Component
{
    static readonly ParticleRecipe Rings = new()
    {
        Look = ParticleLook.Ring, Burst = 1, Rate = 3.5f, Life = 0.5f, IsAttached = true, Size = 2, Growth = new(0.35f, 1), Drag = 3, Opacity = 0.85f, FadeOut = 0.6f,
        Wear = new(0.65f, 0.9f), Shine = 0.6f,
    };

    static readonly ParticleRecipe Sparks = new()
    {
        Look = ParticleLook.Glow, Rate = 34, Life = new(0.4f, 0.8f), IsAttached = true, Room = new(0.8f, 0.2f, 0.8f), Speed = new(1.4f, 3), Spread = new(0, 12),
        Size = new(0.05f, 0.11f), Growth = new(1, 0.2f), Shine = 0.9f,
    };

    /// <summary>More would outshine the fighter.</summary>
    const float Brightness = 0.3f;

    public required Glow Light { get; init; }
    public required Particles Ring { get; init; }
    public required Particles Rise { get; init; }

    /// <summary>Dark, ready to be added to a fighter.</summary>
    public static SceneObject Make() => new("aura", active: false)
    {
        new Glow { Radius = 1.7f }.As(out var light),
        new Particles { Recipe = Rings }.As(out var ring),
        new("rise") { new Particles { Recipe = Sparks }.As(out var rise) },
        new Aura { Light = light, Ring = ring, Rise = rise },
    };

    public void Shine(Color color)
    {
        Light.Color = Color.Lerp(Color.Black, color, Brightness);
        (Ring.Recipe, Rise.Recipe) = (Rings with { Colors = [color] }, Sparks with { Colors = [color, Color.White] });
        Object.SetActive(false); // a new one begins anew
        Object.SetActive(true);
    }
}
