using Game.Combat;
using Game.Combat.Skills;

namespace Game.Tanks.PuppetTank;

/// <summary>The Puppeteer. Whatever its puppet and its missiles do follows from how it drives.</summary>
public sealed partial class PuppetTank : SkillTankBody
{
    public override TankType tankType => TankType.PuppetTank;

    /// <summary>Whom its puppet has, or leaps at. The server decides; the puppet of each peer sees to it.</summary>
    [Sync] public partial NetTankBody? PuppetTarget { get; set; }

    /// <summary>Where it goes now, over the ground, whoever drives it. Ask when it has told that it moves.</summary>
    /// <param name="isForward">Whether with its nose first.</param>
    public Vector2 Course(bool isForward) => (isForward ? Object.Forward : -Object.Forward).XZ_To_Vector2().Normalised();
}
