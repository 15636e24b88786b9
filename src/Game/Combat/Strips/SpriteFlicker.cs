namespace Game.Combat.Strips;

/// <summary>Lets graphics flicker as a warning, until it is told to stop. It runs on real time.</summary>
public sealed class SpriteFlicker : UiComponent
{
    Color originColor;
    bool startFlicker;
    float timeIndex;

    /// <summary>What flickers. All return to the colour of the first.</summary>
    public required Graphic[] sps { get; init; }

    /// <summary>Seconds in which they reach the target colour twice.</summary>
    public float duration { get; init; } = 1;

    public Color TargetColor { get; set; } = Color.White;

    public void StartFlicker()
    {
        if (!startFlicker)
            originColor = sps[0].Color;
        startFlicker = true;
    }

    public void StopFlicker()
    {
        if (startFlicker)
            Paint(originColor);
        (startFlicker, timeIndex) = (false, 0);
    }

    protected override void OnUpdate()
    {
        if (!startFlicker)
            return;
        Paint(Color.Lerp(originColor, TargetColor, 1 - MathF.Abs(MathF.Sin(MathF.Tau * timeIndex / duration))));
        timeIndex += Time.RealDelta;
        if (timeIndex > duration)
            timeIndex = 0;
    }

    void Paint(Color color)
    {
        foreach (var graphic in sps)
            graphic.Color = color;
    }
}
