using Game.Combat.Damages;

namespace Game.Combat.Strips;

/// <summary>The number that jumps out of a strip at each hit and each repair, with a mark for what was special about it.</summary>
public sealed class HitNumber : UiComponent
{
    public static readonly Color Hurt = Color.Hex(0xFF5A4A);

    /// <summary>The height of the letters for a scratch, and for a hit that takes half of all hit points.</summary>
    const float Small = 25, Large = 46;

    static readonly TextStyle DamageStyle = TextStyles.Call with { Color = Color.Hex(0xFFD9C4), ColorBelow = Color.Hex(0xFF3B30), Outline = 0.09f, OutlineColor = Color.Hex(0x4A0A1C) };
    static readonly TextStyle HealStyle = TextStyles.Call with { Color = Color.Hex(0xF2FFD6), ColorBelow = Color.Hex(0x3FD158), Outline = 0.09f, OutlineColor = Color.Hex(0x0B3D22) };

    public required Label jumpNumText { get; init; }
    public required VController jumpNumCtrl { get; init; }
    public required Icon jumpImage { get; init; }

    /// <summary>When it was last used; long ago if it can be used again.</summary>
    public double ShownAt { get => jumpNumCtrl.Object.IsActive ? field : double.NegativeInfinity; private set; }

    /// <param name="weight">The share of all hit points: what hurts more is larger.</param>
    public void ShowDamage(int damage, ExtraEffectType effect, float weight) => Show(Numerals.Loss(damage), DamageStyle, weight, effect switch
    {
        ExtraEffectType.Crit => "hit_crit",
        ExtraEffectType.Bounce => "hit_bounce",
        ExtraEffectType.Blast => "hit_blast",
        _ => null,
    });

    /// <inheritdoc cref="ShowDamage"/>
    public void ShowHeal(int gained, float weight) => Show(Numerals.Gain(gained), HealStyle, weight, null);

    void Show(string text, TextStyle style, float weight, string? mark)
    {
        (jumpNumText.Text, jumpNumText.Style, jumpNumText.Size) = (text, style, float.Lerp(Small, Large, Math.Clamp(weight * 2, 0, 1)));
        jumpImage.Object.SetActive(mark != null);
        jumpImage.Name = mark ?? "";
        jumpImage.Rect.Size = new(jumpNumText.Size);
        jumpImage.Rect.At = new(-(jumpNumText.PreferredSize.X + jumpNumText.Size) / 2, 0);
        jumpNumCtrl.Play(true);
        ShownAt = Time.Now;
    }
}
