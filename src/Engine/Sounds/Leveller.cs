namespace Engine.Sounds;

/// <summary>
/// Brings places where much sounds at once and calm ones nearer to the same loudness. It works as slowly as an ear gets used to either, so a single shot
/// stays as loud beside the next as it was.
/// </summary>
sealed class Leveller
{
    /// <summary>Mean squares: what is aimed at, and what tells nothing about a place.</summary>
    const float Aim = 0.0065f, Silence = 0.0001f;

    /// <summary>Seconds until two thirds of a change are followed.</summary>
    const float Patience = 8;

    float usual = Aim;

    /// <summary>For all that the scene makes heard.</summary>
    public float Gain { get; private set; } = 1;

    /// <param name="power">The mean square of what has been heard for some seconds, before this gain.</param>
    public void Hear(float power, float seconds)
    {
        if (power < Silence)
            return;
        usual += (power - usual) * seconds / Patience;
        Gain = Math.Clamp(MathF.Sqrt(Aim / usual), 0.6f, 1.5f);
    }
}
