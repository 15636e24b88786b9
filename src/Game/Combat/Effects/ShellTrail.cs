namespace Game.Combat.Effects;

/// <summary>What one sees of a shell in flight: a glowing head, a streak of light behind it, and thin smoke that hangs in the air.</summary>
public sealed class ShellTrail : Component
{
    static readonly Color Smoke = Color.Hex(0xF4EFE6, 0.45f);

    Trail? light, smoke;
    Glow? head;

    /// <summary>Of the light; its middle is white.</summary>
    public Color Color { get; set; } = Color.Hex(0xFFA838);

    /// <summary>Metres: half the breadth of the shell.</summary>
    public float Radius { get; set; } = 0.08f;

    /// <summary>The shell has been put elsewhere at once: no streak leads there.</summary>
    public void Jump()
    {
        light?.Clear();
        smoke?.Clear();
    }

    protected override void OnEnable()
    {
        light ??= Object.Add(new Trail { Color = Color, Width = Radius * 2.2f, Seconds = 0.09f, Shine = 1 });
        head ??= Object.Add(new Glow { Color = Color.Lerp(Color, Color.White, 0.3f), Radius = Radius * 5.5f });
        smoke ??= Object.Add(new Trail { Color = Smoke, Width = Radius * 2.5f, Seconds = 0.6f });
        light.IsEnabled = head.IsEnabled = smoke.IsEnabled = true;
    }

    protected override void OnDisable() => light!.IsEnabled = head!.IsEnabled = smoke!.IsEnabled = false;
}
