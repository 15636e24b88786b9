namespace Engine.Desktop.Input;

/// <summary>Adds up how far the wheel was turned between two frames: the window library knows only its last step, and those of a touchpad are many and small.</summary>
sealed class WheelWatch
{
    float all;

    /// <param name="steps">Up is positive.</param>
    public void Turn(float steps) => all += steps;

    /// <summary>How many steps there were since the last call.</summary>
    /// <param name="last">What the window library says: nothing if the mouse was over another window.</param>
    public float Take(float last)
    {
        var steps = last == 0 ? 0 : MathF.CopySign(Math.Max(Math.Abs(all), Math.Abs(last)), last); // some players have their wheel turned round
        all = 0;
        return steps;
    }
}
