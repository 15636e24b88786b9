using Game.Combat;

namespace Game.DevTools.Gallery.Exhibits;

/// <summary>A tank that does nothing but suffer.</summary>
sealed class StripActor : NetTankBody
{
    /// <summary>The template of its strip, if not the usual one.</summary>
    public string? Strip { get; init; }

    public override string HasSpecialHPUI => Strip ?? base.HasSpecialHPUI;

    /// <summary>Lets others see that it drives backwards.</summary>
    public void Retreat() => TellMove(-Vector2.UnitY, isForward: false);
}
