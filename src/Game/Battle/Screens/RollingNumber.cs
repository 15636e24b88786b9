using Game.Framework.Sounds;

namespace Game.Battle.Screens;

/// <summary>Lets a number roll up to what it is when its turn has come, and the label grow a little as it arrives.</summary>
sealed class RollingNumber : UiComponent
{
    /// <summary>Seconds that it rolls, and those between two clicks of the wheel.</summary>
    const float Length = 0.7f, Beat = 0.07f;

    /// <summary>That of a click: several numbers roll at once, and together they would drown the fanfare.</summary>
    const float Loudness = 0.3f;

    bool isRolling;
    double start;
    float clicks;
    int target;
    string unit = "";

    Label Label => field ??= Object.Get<Label>();

    /// <summary>What it says in the end.</summary>
    public string Final => $"{Numerals.Of(target)}{unit}";

    /// <param name="delay">Seconds until it begins.</param>
    /// <param name="unit">What follows the number.</param>
    public void Roll(int to, float delay, string unit = "")
    {
        (target, this.unit, start, clicks, isRolling) = (to, unit, Time.RealNow + delay, 0, true);
        Label.Text = $"0{unit}";
    }

    protected override void OnUpdate()
    {
        var part = (float)(Time.RealNow - start) / Length;
        if (!isRolling || part < 0)
            return;
        isRolling = part < 1.3f && target != 0;
        Label.Text = part >= 1 || target == 0 ? Final : $"{Numerals.Of((int)(target * Ease.Out(part)))}{unit}";
        Object.LocalScale = new(part is > 1 and < 1.3f ? 1 + 0.25f * MathF.Sin((part - 1) / 0.3f * MathF.PI) : 1);
        if (part >= 1 || target == 0 || (clicks -= Time.RealDelta) > 0)
            return;
        clicks = Beat;
        InterfaceSounds.Tick.Play(Loudness, pitch: 1 + 0.3f * part);
    }
}
