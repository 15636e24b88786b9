using Game.Combat.Sounds;

namespace Game.Workshop.Online.Shop;

/// <summary>The shadow of somebody who is in the air: where it gets dark, he will come down.</summary>
sealed class LandingMark : Component
{
    /// <summary>How much larger it is at first.</summary>
    const float Growth = 0.7f;

    static readonly Color Calm = Color.Hex(0x2A1040), Alarm = Color.Hex(0xE02A1A);

    readonly Decal shadow = new() { Softness = 0.3f };
    float age;

    public required float Seconds { get; init; }

    /// <summary>Metres across when he is there.</summary>
    public required float Size { get; init; }

    /// <param name="size"><inheritdoc cref="Size" path="/summary"/></param>
    public static void Show(Vector3 place, float seconds, float size = 6)
    {
        if (Config.activateFX)
            Scene.Active.Add(new SceneObject("landing", at: place + new Vector3(0, 0.06f, 0)) { new LandingMark { Seconds = seconds, Size = size } });
    }

    protected override void OnCreate()
    {
        Object.Add(shadow);
        if (Seconds > WeaponSounds.MortarFall.Seconds)
            After(Seconds - WeaponSounds.MortarFall.Seconds, () => WeaponSounds.MortarFall.PlayAt(Object.Position, pitch: 0.7f));
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        age += Time.Delta;
        var share = Math.Min(1, age / Seconds);
        shadow.Size = new(Size * (1 + Growth * (1 - share)));
        shadow.Color = Color.Lerp(Calm, Alarm, share * (0.6f + 0.4f * MathF.Sin(age * 18))).Fade(0.25f + 0.5f * share);
        if (age >= Seconds)
            Object.Destroy();
    }
}
