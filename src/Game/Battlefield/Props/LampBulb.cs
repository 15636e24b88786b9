/*
 * Keeps a lamp's look, its light and the list of lit lamps in step with two facts: whether it is
 * lit and whether it is broken. Changes end in Show, which applies both; a Fragile on the same
 * object breaks the bulb through Burst.
 */
using Game.Combat.Sounds;

namespace Game.Battlefield.Props;

/// <summary>Is lit, dark or broken. Who looks for light asks for <see cref="Lit"/>.</summary>
public sealed class LampBulb : Component
{
    /// <summary>
    /// Once set it stays set, and IsLit then refuses true.
    /// </summary>
    bool isBroken;

    /// <summary>All that are lit, in no order.</summary>
    [field: ThreadStatic] public static List<LampBulb> Lit => field ??= [];

    public required SceneObject Look { get; init; }
    public required SceneObject Light { get; init; }

    public bool IsLit
    {
        get;
        set
        {
            if (field == value || isBroken && value)
                return;
            field = value;
            // While inactive only the value is kept; OnEnable shows it later, so a disabled lamp
            // doesn't get into Lit.
            if (IsActive)
                Show();
        }
    } = true;

    protected override void OnEnable()
    {
        Object.Find<Fragile>()?.Broken += Burst;
        Show();
    }

    protected override void OnDisable()
    {
        Object.Find<Fragile>()?.Broken -= Burst;
        Lit.Remove(this);
    }

    void Burst()
    {
        (isBroken, IsLit) = (true, false);
        // If the lamp was dark already, the setter has returned early, and the torn part would
        // stay hidden without this.
        Show();
        Template.Make("Props/LampShards", at: Light.Position);
        ImpactSounds.Steel.PlayAt(Object.Position, pitch: 1.7f);
    }

    void Show()
    {
        // Removed first, so that showing a lit lamp twice doesn't list it twice.
        Lit.Remove(this);
        if (IsLit)
            Lit.Add(this);
        Light.SetActive(IsLit);
        foreach (var (part, isThere) in new[] { ("lit", IsLit), ("dark", !IsLit && !isBroken), ("torn", isBroken) })
            Look.Part(part).SetActive(isThere);
    }
}
