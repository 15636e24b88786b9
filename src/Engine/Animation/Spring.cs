namespace Engine.Animation;

/// <summary>A value that swings to where it should be, as things with weight do.</summary>
public struct Spring(float stiffness, float damping)
{
    const float LongestStep = 1 / 60f;

    float speed;

    public float Value { get; private set; }

    public void Follow(float target, float seconds)
    {
        if (Value == target && speed == 0)
            return;
        for (var left = Math.Min(seconds, 0.1f); left > 0; left -= LongestStep)
        {
            var step = Math.Min(left, LongestStep);
            speed += ((target - Value) * stiffness - speed * damping) * step;
            Value += speed * step;
        }
        if (Math.Abs(Value - target) < 0.001f && Math.Abs(speed) < 0.01f)
            (Value, speed) = (target, 0);
    }

    public void Jump(float target) => (Value, speed) = (target, 0);

    /// <summary>Gives it a knock: so much more speed in a second.</summary>
    public void Push(float speed) => this.speed += speed;
}
