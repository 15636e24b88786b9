/*
 * Gives tests a bare tank whose buff limits and HP strip they choose themselves, and a template
 * that builds it with a child object carrying a Driver. Without gravity it needs no ground to stay
 * in place.
 */
using Game.Combat;
using Game.Combat.Buffs;
using Game.Combat.Deaths;

namespace Tests.Combat;

/// <summary>A tank without turret and tracks.</summary>
sealed class PlainTank : NetTankBody
{
    public BuffLimitType Takes { get; init; }
    public override BuffLimitType TankBuffLimitType => Takes;

    public string? Strip { get; set; }
    /// <summary>
    /// Null leaves the choice to the base class.
    /// </summary>
    public override string HasSpecialHPUI => Strip ?? base.HasSpecialHPUI;

    public void Drive(bool isForward) => TellMove(Vector2.UnitY, isForward);
}

[Resource("Tests/PlainTank")]
sealed class PlainTankTemplate : Template
{
    protected override SceneObject Build(string name) => new(name) { new NetObject(), new Body { HasGravity = false }, new PlainTank(), new DeadController(), new("driver") { new Driver() } };
}

sealed class Driver : Component, IEndsWithTank;
