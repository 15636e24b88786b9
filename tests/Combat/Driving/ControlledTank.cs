using Game.Combat.Skills;
using Game.Combat.Turrets;

namespace Tests.Combat.Driving;

/// <summary>Writes down what its player wants of it.</summary>
sealed class ControlledTank : SkillTankBody
{
    public override void JoyStickMove(Vector2 joyDir) => Probe.Write($"{joyDir.X:0.#},{joyDir.Y:0.#}");
    public override void JoyStickStop() => Probe.Write("stop");

    public void Drive() => TellMove(Vector2.UnitY, isForward: true);

    /// <summary>A tank at the origin, with more on it.</summary>
    public static ControlledTank Put(params ReadOnlySpan<Component> parts)
    {
        // The order matters: the skill added first is the tank's first skill, and the journal
        // tells them apart by these names.
        var tank = new SceneObject("tank") { new NetObject(), new ControlledTank().As(out var body), new NotedSkill("first"), new NotedSkill("second") };
        foreach (var part in parts)
            tank.Add(part);
        Place(tank);
        return body;
    }
}

/// <summary>Writes down where its player points.</summary>
sealed class NotedSkill(string name) : Skill<Nothing>
{
    protected override Nothing Aim(Vector2 touch)
    {
        Probe.Write($"{name}@{touch.X}");
        return default;
    }

    /// <summary>
    /// Each order is refused after aiming, so the line written by Aim is the whole trace of a
    /// skill.
    /// </summary>
    protected override bool Allows(ref Nothing order) => false;
    protected override void Do(in Nothing order) { }
}

/// <summary>Aims half a metre above whatever is pointed at.</summary>
class TestTurret : BaseTurret
{
    public bool IsLoaded { get; set; } = true;
    public List<Vector3> Shots { get; } = [];

    public override bool CanFireAndFinishedCD() => IsLoaded;
    /// <summary>
    /// Does not look at IsLoaded, so a shot from an unloaded turret is recorded and shows that the
    /// caller did not ask.
    /// </summary>
    public override void RequestFireAt(Vector3 targetPos) => Shots.Add(targetPos);
    public override Vector3 GetPropertyFirePosition(Hit hit) => hit.Point + new Vector3(0, 0.5f, 0);
}

sealed class EagerTurret : TestTurret
{
    /// <summary>
    /// Has its shots requested even while it is not loaded.
    /// </summary>
    public override bool ComplexTurret => true;
}

sealed class TapTurret : TestTurret, IHoldTapTurretControl
{
    /// <summary>
    /// Taps arrive here and not in Shots, so they are checked through the journal.
    /// </summary>
    public void HoldTapControl(Vector2 touchPos) => Probe.Write($"tap@{touchPos.X}");
}
