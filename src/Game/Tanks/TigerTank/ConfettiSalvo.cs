using Game.Combat.Frames;
using Game.Combat.Skills;

namespace Game.Tanks.TigerTank;

/// <summary>The Tiger shows its enemy its back, and that opens: six shells, which do the more the less they have flown.</summary>
public sealed class ConfettiSalvo : Skill<Aimed>
{
    const int Shots = 6;

    /// <summary>Seconds from the order until the turret turns, and for which it does; from shot to shot; and after the last one.</summary>
    const float Crouch = 0.5f, Turn = 0.8333f, Gap = 0.2f, Rest = 0.5f;

    public required TigerTankTurret Gun { get; init; }

    protected override int DueFrame => NetFrame.CurrentFrame;

    protected override bool GoesOn => IsAtWork;

    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        Gun.quanDamage.damage = ValueAt(level);
    }

    protected override Aimed Aim(Vector2 touch) => new(Tank.Object.Position, Gun.Through(Tank.PlaceAt(touch).at) - Tank.Object.Position);

    protected override bool Allows(ref Aimed order)
    {
        order.way = (order.way with { Y = 0 }).Normalised();
        if (order.way == default)
            order.way = (Tank.Object.Forward with { Y = 0 }).Normalised();
        return Tank.turret == Gun;
    }

    protected override void Do(in Aimed order) => Run(Fire(order.way));

    IEnumerator<Wait> Fire(Vector3 way)
    {
        using var silent = Gun.fireCD.Hold();
        try
        {
            Gun.relativeDir = way;
            var next = Time.Now + Gun.Opening.Play(true) - NetFrame.TurretDelay;
            yield return Wait.Seconds(Crouch);
            Gun.Animate_RotateTurretWorldDir(-way, Turn);
            for (var shot = 0; shot < Shots; shot++, next += Gap)
            {
                yield return Wait.Seconds((float)(next - Time.Now));
                if (Gun.relativeDir == null)
                    yield break; // somebody has knocked it off
                Gun.FireQuantumHighExplosiveShell(shot % 2 == 0 ? Gun.Right : Gun.Left);
            }
            yield return Wait.Seconds(NetFrame.TurretDelay + Gap + Rest);
            var closing = Gun.Opening.Play(false);
            yield return Wait.Seconds(Crouch);
            Gun.Animate_RotateTurretWorldDir(way, Turn);
            yield return Wait.Seconds(closing - Crouch);
        }
        finally
        {
            Gun.relativeDir = null;
        }
    }
}
