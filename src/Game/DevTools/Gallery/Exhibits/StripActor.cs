using Game.Combat.Skills;

namespace Game.DevTools.Gallery.Exhibits;

/// <summary>A tank that does nothing but suffer.</summary>
sealed class StripActor : SkillTankBody
{
    /// <summary>The template of its strip, if not the usual one.</summary>
    public string? Strip { get; init; }

    public override string HasSpecialHPUI => Strip ?? base.HasSpecialHPUI;

    /// <summary>Lets others see that it drives backwards.</summary>
    public void Retreat() => TellMove(-Vector2.UnitY, isForward: false);

    public override void SetSkill1Property(int level) { }
    public override void SetSkill2Property(int level) { }
    protected override void InterActivateFirstSkill(Vector2 touchPos) { }
    protected override void InterActivateSecondSkill(Vector2 touchPos) { }
    protected override void ExecuteFirstSkillCommand(Payload fCmdBytes) { }
    protected override void ExecuteSecondSkillCommand(Payload sCmdBytes) { }
}
