namespace Game.Combat.Projectiles;

/// <summary>What can lose its drive, and falls down then.</summary>
public interface ILoseKinetic : IMortal
{
    void LoseKinetic();
}
