using Game.Combat.Sounds;

namespace Game.Combat.Missiles;

/// <summary>Warns all who are where a missile will come down: rings close in on the place, as wide as its blast, and what falls from above whistles there.
/// It hangs below what is seen of the missile.</summary>
public sealed class TargetMark : Component
{
    SoundSource? whistle;
    bool hasWhistled;

    public required BaseMissile Missile { get; init; }

    /// <summary>Before its particles.</summary>
    protected override int Weight => 1;

    protected override void OnEnable() => hasWhistled = false;

    protected override void OnLateUpdate()
    {
        (Object.Position, Object.Rotation) = (Missile.Target, Quaternion.Identity);
        Object.Scale = new(Missile.damage.isAreaDamage ? Missile.damage.range : 1);
        if (hasWhistled || Missile is not BallisticMissile missile || missile.SecondsLeft > WeaponSounds.MortarFall.Seconds)
            return;
        hasWhistled = true;
        (whistle ??= Object.Add(new SoundSource { Sound = WeaponSounds.MortarFall, Volume = 0.4f })).Play();
    }
}
