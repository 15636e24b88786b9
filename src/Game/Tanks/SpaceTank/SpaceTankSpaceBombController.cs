using Game.Combat.Damages;
using Game.Combat.Skills;

namespace Game.Tanks.SpaceTank;

/// <summary>Where the Saucer's bomb begins: it lies behind the tank, so that this does not touch it.</summary>
public sealed class SpaceTankSpaceBombController : SkillController
{
    /// <summary>Seconds until it carries the next one.</summary>
    const float Refill = 3;

    /// <summary>As it is carried.</summary>
    public required SceneObject bombObject { get; init; }

    public DamageInfo bombDamage { get; } = new() { isRealDamage = true };

    public void PlantBombFX() => Run(BeWithout());

    IEnumerator<Wait> BeWithout()
    {
        bombObject.SetActive(false);
        yield return Wait.Seconds(Refill);
        bombObject.SetActive(true);
    }
}
