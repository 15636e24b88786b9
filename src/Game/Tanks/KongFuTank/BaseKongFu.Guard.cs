using Game.Combat.Projectiles;

namespace Game.Tanks.KongFuTank;

// What its fists keep off, and how its tank stands while it boxes.
public abstract partial class BaseKongFu
{
    /// <summary>What was fired so near can't be boxed any more, but only be weakened; in metres.</summary>
    const float ArmsLength = 2.8f;

    /// <summary>With a smaller share of its hit points a tank has been hurt badly.</summary>
    const float BadlyHurt = 0.6f;

    /// <summary>In the golden move its player drives himself, and a little faster.</summary>
    const float GoldenSpeed = 1.2f;

    bool stopsShells;

    /// <summary>Boxes a shell out of the air that comes from ahead, whoever has fired it.</summary>
    public void Meet(IShell shell)
    {
        if (!stopsShells || shell is not { MyRigidBody: { } body, MyCollider: SphereCollider ball } || body.Velocity == default || IsFromWithin(shell.MyTransform))
            return;
        var tip = Object.PointToLocal(shell.MyTransform.Position + body.Velocity.Normalised() * ball.Radius) - Reach.Center;
        if (Vector3.Abs(tip) is var off && off.X <= Reach.Size.X / 2 && off.Y <= Reach.Size.Y / 2 && off.Z <= Reach.Size.Z / 2)
        {
            Gusts.Parry(shell.MyTransform.Position, body.Velocity);
            shell.Detonate();
        }
    }

    /// <summary>Whether it weakens a hit: by what was fired too near to be stopped.</summary>
    public bool Softens(SceneObject? shell) => stopsShells && IsFromWithin(shell);

    bool IsFromWithin(SceneObject? shell) => shell.Alive()?.Find<FlyerExplosionObject>() is { } flyer && Vector3.Distance(flyer.initPos, Object.Position) < ArmsLength;

    /// <summary>A move begins. Who has stolen the fighter does nothing for it.</summary>
    void Brace(Move move)
    {
        (isDriving, stopsShells) = (move.Dash != null, move.StopsShells);
        if (kongFuTank is not { } tank || State == KongFuState.Punch)
            return;
        tank.InternalSpeedMulti = move.IsGolden ? GoldenSpeed : 1;
        tank.CounterState = move.IsCounter;
        if (move.Defence.Seconds > 0)
            tank.SetInjuryFactor(tank.HPPercent <= BadlyHurt ? move.DefenceWhenHurt ?? move.Defence.Share : move.Defence.Share, move.Defence.Seconds);
        tank.ActivateFrontCollider(true);
        Gusts.Shine(move.IsGolden || move.IsCounter ? move.Color : null);
        tank.TellCombo(move);
    }

    /// <summary>It is over, or was broken off.</summary>
    void Relax()
    {
        (isDriving, stopsShells) = (false, false);
        if (kongFuTank is not { } tank)
            return;
        (tank.InternalSpeedMulti, tank.CounterState) = (1, false);
        tank.ActivateFrontCollider(false);
        Gusts.Shine(null);
    }
}
