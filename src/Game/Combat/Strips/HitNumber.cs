using Game.Combat.Damages;

namespace Game.Combat.Strips;

/// <summary>
/// The number that jumps out of a strip at each hit and each repair, with a mark for what was special about it. What comes right after it is added to it.
/// </summary>
public sealed class HitNumber : UiComponent
{
    public static readonly Color Hurt = Color.Hex(0xFF5A4A);

    /// <summary>Seconds after a hit in which the next one belongs to the same salvo.</summary>
    const float Salvo = 0.4f;

    /// <summary>The height of the letters for a scratch, and for what takes half of all hit points.</summary>
    const float Small = 25, Large = 46;

    /// <summary>From which size a new number springs, and one that grows.</summary>
    const float Born = 0.2f, Grown = 1.35f;

    static readonly TextStyle DamageStyle = TextStyles.Call with { Color = Color.Hex(0xFFD9C4), ColorBelow = Color.Hex(0xFF3B30), Outline = 0.09f, OutlineColor = Color.Hex(0x4A0A1C) };
    static readonly TextStyle HealStyle = TextStyles.Call with { Color = Color.Hex(0xF2FFD6), ColorBelow = Color.Hex(0x3FD158), Outline = 0.09f, OutlineColor = Color.Hex(0x0B3D22) };

    int points;
    float weight;
    string? mark;

    public required Label jumpNumText { get; init; }
    public required VController jumpNumCtrl { get; init; }
    public required Icon jumpImage { get; init; }

    /// <summary>Lets it spring up.</summary>
    public required VScale Spring { get; init; }

    /// <summary>Lets it rise.</summary>
    public required VUIPosition Rise { get; init; }

    /// <summary>Where it begins to rise, in units of its strip.</summary>
    public required Vector2 Start { get; init; }

    /// <summary>When it was last used; long ago if it can be used again.</summary>
    public double ShownAt { get => jumpNumCtrl.Object.IsActive ? field : double.NegativeInfinity; private set; }

    /// <summary>Whether the next hit, or the next repair, is added to it.</summary>
    public bool Takes(bool isRepair) => Time.Now - ShownAt < Salvo && isRepair == points > 0;

    /// <param name="share">That of all hit points: what hurts more is larger.</param>
    public void ShowDamage(int damage, ExtraEffectType effect, float share) => Add(-damage, share, effect switch
    {
        ExtraEffectType.Crit => "hit_crit",
        ExtraEffectType.Bounce => "hit_bounce",
        ExtraEffectType.Blast => "hit_blast",
        _ => null,
    });

    /// <inheritdoc cref="ShowDamage"/>
    public void ShowHeal(int gained, float share) => Add(gained, share, null);

    void Add(int change, float share, string? special)
    {
        var grows = Takes(isRepair: change > 0);
        (points, weight, mark) = grows ? (points + change, weight + share, special ?? mark) : (change, share, special);
        (jumpNumText.Text, jumpNumText.Style) = change > 0 ? (Numerals.Gain(points), HealStyle) : (Numerals.Loss(-points), DamageStyle);
        jumpNumText.Size = float.Lerp(Small, Large, Math.Clamp(weight * 2, 0, 1));
        jumpImage.Object.SetActive(mark != null);
        jumpImage.Name = mark ?? "";
        jumpImage.Rect.Size = new(jumpNumText.Size);
        jumpImage.Rect.At = new(-(jumpNumText.PreferredSize.X + jumpNumText.Size) / 2, 0);
        Spring.from = new(grows ? Grown : Born);
        Rise.from = grows ? Rect.At : Start;
        jumpNumCtrl.Play(true);
        ShownAt = Time.Now;
    }
}
