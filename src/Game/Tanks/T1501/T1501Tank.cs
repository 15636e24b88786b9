using Game.Combat.Movement;
using Game.Combat.Skills;

namespace Game.Tanks.T1501;

/// <summary>The Ostrich. While it stretches its neck, its driver has the whole stick for the pace too: how far he gets decides where the ball flies.</summary>
public sealed class T1501Tank : SingleSkillTankBody
{
    /// <summary>How little of the stick does nothing while the neck is stretched.</summary>
    const float SKILL_JOY_DEADZONE = 0.15f;

    public override TankType tankType => TankType.T1501;
    public override string HasSpecialHPUI => "HealthStrip3D_T1501";

    /// <summary>It never throws with its tail.</summary>
    public override bool AllowReverse => Sling.ThrowWay == null && base.AllowReverse;

    /// <inheritdoc cref="Sling.IsSkillActive"/>
    public bool IsSkillActive => Sling.IsSkillActive;

    /// <inheritdoc cref="Sling.ChargePercent"/>
    public float ChargePercent => Sling.ChargePercent;

    internal Sling Sling => (Sling)Skills[0];

    public override void JoyStickMove(Vector2 joyDir)
    {
        if (!IsSkillActive)
        {
            base.JoyStickMove(joyDir);
            return;
        }
        var stick = new Vector2(Shape(joyDir.X), Shape(joyDir.Y));
        if (stick != default)
            SteerOnScreen(stick, Math.Min(1, stick.Length()));
    }

    /// <summary>A thumb that lets go throws. Keys are let go all the time: who has them clicks.</summary>
    public override void JoyStickStop()
    {
        if (InputDevices.IsTouchInUse)
            Sling.OnTankStopTrigSkill();
    }

    /// <summary>The more, the finer it begins.</summary>
    public static float Shape(float v) => Math.Abs(v) < SKILL_JOY_DEADZONE ? 0 : v * Math.Abs(v) / ((1 - SKILL_JOY_DEADZONE) * (1 - SKILL_JOY_DEADZONE));

    protected override MoveInput Steer(in MoveInput wish) =>
        Sling.ThrowWay is { } way ? wish with { IsSet = true, Direction = way, Share = 0 } : wish;

    /// <summary>Who joins later finds its head where that hangs.</summary>
    protected override void WriteInitial(PacketWriter writer)
    {
        base.WriteInitial(writer);
        writer.Write((turret as T1501Turret)?.StableWorldPos ?? Object.Position);
    }

    protected override void ReadInitial(ref PacketReader reader)
    {
        base.ReadInitial(ref reader);
        reader.Read(out Vector3 head);
        (turret as T1501Turret)?.InitStableWorldPos(head);
    }
}
