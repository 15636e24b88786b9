namespace Game.Presentation.Effects;

/// <summary>What one sees of a shell in flight: a glowing head, a streak of light behind it, and thin smoke that hangs in the air.</summary>
public sealed class ShellTrail : Component
{
    static readonly Color Smoke = Color.Hex(0xF4EFE6);

    Trail? light, smoke;
    Glow? head;

    /// <summary>Of the light; its middle is white. It may change from shot to shot, as may <see cref="Radius"/>.</summary>
    public Color Color { get; set => Change(ref field, value); } = Color.Hex(0xFFA838);

    /// <summary>Metres: half the breadth of the shell.</summary>
    public float Radius { get; set => Change(ref field, value); } = 0.08f;

    /// <summary>At the lowest there is only the streak; at the highest, the smoke hangs longer.</summary>
    public Quality Quality { get; init; } = Quality.High;

    /// <summary>The shell has been put elsewhere at once: no streak leads there.</summary>
    public void Jump()
    {
        light?.Clear();
        smoke?.Clear();
    }

    protected override void OnEnable()
    {
        light ??= Object.Add(new Trail { Seconds = 0.09f, Shine = 1 });
        if (Quality > Quality.Low)
        {
            head ??= Object.Add(new Glow());
            smoke ??= Object.Add(new Trail { Seconds = Quality == Quality.High ? 0.6f : 0.3f });
        }
        Dress();
        Switch(true);
    }

    protected override void OnDisable() => Switch(false);

    void Switch(bool on)
    {
        light!.IsEnabled = on;
        head?.IsEnabled = on;
        smoke?.IsEnabled = on;
    }

    void Dress()
    {
        light?.Color = Color;
        light?.Width = Radius * 2.2f;
        head?.Color = Color.Lerp(Color, Color.White, 0.3f);
        head?.Radius = 0.22f + Radius * 2.8f;
        smoke?.Color = Color.Lerp(Smoke, Color, 0.5f).Fade(0.5f);
        smoke?.Width = Radius * 2.5f;
    }

    void Change<T>(ref T field, T value)
    {
        field = value;
        Dress();
    }
}
