using Game.Combat.Projectiles;

namespace Game.Combat.Surroundings;

/// <summary>A block of a map that players have built: it decides itself what a hit does to it. Told on the server.</summary>
public interface IConstruct_QuadObject : IMortal
{
    void OnHitByShell(IShell shell, in Contact collision);
    void OnHitByKongFuPunch(Hit hit);

    /// <param name="hasAP">Whether the beam goes through armour.</param>
    void OnHitByLaser(Hit hit, bool hasAP);
}
