namespace Game.Combat.Missiles;

/// <summary>A toy rocket that flies forwards. Its marker "tail" is where the motor is.</summary>
/// <param name="length">In metres.</param>
/// <param name="radius">In metres.</param>
/// <param name="nose">The colour of the nose and the fins.</param>
/// <param name="extras">What makes it special. The pen stands on its axis, at the shoulder where the nose begins; a unit is its radius.</param>
sealed class MissileModel(float length, float radius, Paint nose, Action<Pen>? extras = null) : Model
{
    /// <summary>The share of it that is ahead of the point on which it turns.</summary>
    const float Ahead = 0.4f;

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        var tail = new Vector3(0, 0, -length * (1 - Ahead));
        pen.Missile(tail, Vector3.UnitZ, length, radius, nose);
        extras?.Invoke(pen.At(new(0, 0, length * Ahead - radius * 2.5f), scale: radius));
        pen.Mark("tail", at: tail);
    }
}
