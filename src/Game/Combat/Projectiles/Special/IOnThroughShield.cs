using Game.Combat.Shields;

namespace Game.Combat.Projectiles.Special;

/// <summary>Gains something by flying out through a shield of its own side.</summary>
public interface IOnThroughShield : IMortal
{
    /// <summary>Whether it has done so in this flight. The shield sets it, and tells it once.</summary>
    bool OnThroughTriggered { get; set; }

    void OnThroughShield(BaseShieldCollider shield);
}
