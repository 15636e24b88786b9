namespace Game.Combat.Buffs;

/// <summary>Server: what random cubes and some blows do to a tank. A tank that does not take such a buff is left alone.</summary>
public static class BuffActions
{
    /// <summary>Seconds for which something that happens at once is shown.</summary>
    const float Blink = 0.3f;

    const float RotateLimitSeconds = 8, FireLimitSeconds = 5;

    static GameConfigTableData Values => TableReader.DefaultGameConfig;

    public static void AddBlood(NetTankBody tank)
    {
        if (!tank.IfCanAddBuffType(positive: true))
            return;
        Show(tank, BuffName.BuffHealth, Blink, positive: true);
        tank.SerAPI_AddHP(Values.buff_add_blood);
    }

    public static void ReduceBlood(NetTankBody tank)
    {
        if (!tank.IfCanAddBuffType(positive: false))
            return;
        tank.SerAPI_ApplyDamage(new() { isRealDamage = true, damage = Values.buff_reduce_blood }, null);
        Show(tank, BuffName.BuffHealth, Blink, positive: false);
    }

    public static void SetInvincible(NetTankBody tank)
    {
        if (!tank.IfCanAddBuffType(positive: true))
            return;
        Show(tank, BuffName.BuffInvincible, Values.buff_invincible, positive: true);
        tank.SerAPI_InvincibleDuration(Values.buff_invincible);
    }

    /// <summary>Throws the tank up and ahead.</summary>
    public static void Spring(NetTankBody tank)
    {
        if (!tank.IfCanAddBuffType(positive: false))
            return;
        tank.AddVelocity();
        Show(tank, BuffName.BuffSpring, Blink, positive: false);
    }

    /// <summary>Throws up all tanks of the battle.</summary>
    public static void SetBumpToAllTanks(NetTankBody tank) => ForAll(tank, Spring, withComputers: true);

    public static void SpeedUp(NetTankBody tank) => Speed(tank, 0.3f, Values.buff_speed_up);
    public static void SpeedDown(NetTankBody tank) => SpeedDown(tank, Values.buff_speed_down);
    public static void SpeedDown(NetTankBody tank, float duration) => Speed(tank, -0.5f, duration);
    public static void Stop(NetTankBody tank) => Speed(tank, -1, Values.buff_speed_down);

    /// <summary>Lets the tank drive backwards when it is steered forwards.</summary>
    public static void ReverseMove(NetTankBody tank) => ReverseMove(tank, Values.buff_reverse_move_duration);
    public static void AllReverseMove(NetTankBody tank) => ForAll(tank, one => ReverseMove(one, Values.buff_all_reverse_move_duration));

    /// <summary>Lets the tank's shots go the opposite way.</summary>
    public static void ReverseFire(NetTankBody tank) => ReverseFire(tank, Values.buff_reverse_fire_duration);
    public static void AllReverseFire(NetTankBody tank) => ForAll(tank, one => ReverseFire(one, Values.buff_all_reverse_fire_duration));

    /// <summary>Lets the tank turn in wide curves only.</summary>
    public static void ApplyRotateLimit(NetTankBody tank) => ApplyRotateLimit(tank, RotateLimitSeconds);

    /// <inheritdoc cref="ApplyRotateLimit(NetTankBody)"/>
    public static void ApplyRotateLimit(NetTankBody tank, float duration)
    {
        if (tank.IfCanAddBuffType(positive: false))
            tank.BuffRotateThreshold.AddBuff(new RotateLimitBuff(-0.95f, 0, duration, positive: false));
    }

    /// <summary>Keeps the tank from firing.</summary>
    public static void ApplyFireLimit(NetTankBody tank) => ApplyFireLimit(tank, FireLimitSeconds);

    /// <inheritdoc cref="ApplyFireLimit(NetTankBody)"/>
    public static void ApplyFireLimit(NetTankBody tank, float duration)
    {
        if (tank.IfCanAddBuffType(positive: false))
            tank.SendAddFireLimitBuff(duration);
    }

    static void Speed(NetTankBody tank, float percent, float duration)
    {
        if (tank.IfCanAddBuffType(percent > 0))
            tank.BuffSpeed.AddBuff(new SpeedBuff(percent, 0, duration, positive: percent > 0));
    }

    static void ReverseMove(NetTankBody tank, float duration)
    {
        if (tank.IfCanAddBuffType(positive: false))
            tank.BuffSpeed.AddBuff(new MoveReverseBuff(0, 0, duration, positive: false, positiveSign: false));
    }

    static void ReverseFire(NetTankBody tank, float duration)
    {
        if (tank.IfCanAddBuffType(positive: false))
            tank.BuffTargetPos.AddBuff(new ReverseFireBuff(-Vector2.UnitX, default, duration));
    }

    /// <summary>Does something to the tanks of all players, if the one that began it takes such a thing itself. Without players, to that one alone.</summary>
    static void ForAll(NetTankBody first, Action<NetTankBody> action, bool withComputers = false)
    {
        if (!first.IfCanAddBuffType(positive: false))
            return;
        if (NetGameControllerBase.playersObjectPool.Count == 0)
        {
            action(first);
            return;
        }
        Each(NetGameControllerBase.playersObjectPool);
        if (withComputers)
            Each(NetGameControllerBase.aiObjectPool);

        void Each(List<BaseLifeObject> pool)
        {
            foreach (var life in pool)
                if (life.Alive() is NetTankBody tank)
                    action(tank);
        }
    }

    static void Show(NetTankBody tank, BuffName name, float duration, bool positive) => tank.SendAddBuff(new(tank.RequestBuffID(), name, duration, positive));
}
