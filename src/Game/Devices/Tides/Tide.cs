using Game.Combat.Frames;
using static Engine.Animation.Ease;

namespace Game.Devices.Tides;

/// <summary>
/// Lets the water on its object rise and fall, once a minute. The height comes from the clock of the battle, so that all see the same, whenever they have come.
/// </summary>
public sealed class Tide : VComponent
{
    /// <summary>Seconds for which the water is low, rises, is high and falls.</summary>
    public const float Low = 30, Rising = 5, High = 20, Falling = 5;

    const int Round = (int)((Low + Rising + High + Falling) / Time.Step);

    /// <summary>Seconds since the water was last down. It rises from <see cref="Low"/> on.</summary>
    public static float Clock => NetFrame.CurrentFrame % Round * Time.Step;

    /// <summary>The heights of the surface, in the parent. In water of 0.9 m tanks drown.</summary>
    public float Ebb { get; init; } = -0.15f;

    /// <inheritdoc cref="Ebb"/>
    public float Flood { get; init; } = 0.7f;

    /// <summary>How high the water still stands that one sees when all has gone: too little to carry anything.</summary>
    public float Film { get; init; } = float.MinValue;

    /// <summary>What is seen of the water, drawn for the flood. All on its object and below is only there while there is water.</summary>
    public Water? Sheet { get; init; }

    /// <summary>From 0, low, to 1.</summary>
    static float Share => Between(Low, Low + Rising, Clock) - Between(Low + Rising + High, Round * Time.Step, Clock);

    float? height;

    /// <summary>Who has just come finds the water where it is.</summary>
    protected override void OnStart() => OnFixedUpdate();

    protected override void OnFixedUpdate()
    {
        var now = float.Lerp(Ebb, Flood, Share);
        if (now == height)
            return;
        height = now;
        Object.LocalPosition = Object.LocalPosition with { Y = now };
        if (Sheet == null)
            return;
        var seen = Math.Max(now, Film);
        Sheet.Rise = (seen - Flood) / Water.Murky;
        Sheet.Object.LocalPosition = new(0, seen - now, 0);
        Sheet.Object.SetActive(seen > Ebb);
    }
}
