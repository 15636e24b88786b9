using Game.Combat.Frames;
using Game.Combat.Skills;

namespace Game.Tanks.AegisTank;

/// <summary>The Hoplite raises his shields against whoever his player points at. What comes from there goes back.</summary>
public sealed class ShieldWall : Skill<Aimed>
{
    /// <summary>Who points nearer than that, in metres, means what comes from above: it leans back, or lies almost flat.</summary>
    const float Near = 2, VeryNear = 0.6f;

    public required AegisShieldController Shield { get; init; }

    protected override int DueFrame => NetFrame.CurrentFrame;

    protected override bool GoesOn => Shield.opened;

    protected override Aimed Aim(Vector2 touch)
    {
        var (tank, place) = (Tank.Object, Tank.PointAt(touch).from);
        var (ahead, distance) = ((tank.Forward with { Y = 0 }).Normalised(), Vector3.Distance(place, tank.Position));
        return new(tank.Position, distance < VeryNear ? 2 * Vector3.UnitY + 0.1f * ahead : distance < Near ? 2 * Vector3.UnitY + ahead : place - tank.Position);
    }

    protected override bool Allows(ref Aimed order) => order.way != default;

    protected override void Do(in Aimed order) => Shield.OpenAegisShield(order.way);
}
