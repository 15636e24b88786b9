using Game.Battlefield.Effects;
using Game.Combat.Projectiles;
using Game.Combat.Sounds;

namespace Game.Combat.Lasers;

/// <summary>All beams. Their colours tell them apart; what they do is in the table of shells.</summary>
[Resource("1ExplosionObjects/5LaserType")]
sealed class LaserTemplates : TemplateTable<Color>
{
    protected override IReadOnlyDictionary<string, Color> Rows { get; } = new Dictionary<string, Color>
    {
        [nameof(LaserType.SL)] = Color.Hex(0x35D8F0),
        [nameof(LaserType.AP_L)] = Color.Hex(0xA66BFF),
        [nameof(LaserType.NANO_L)] = Color.Hex(0x4DF08A),
        [nameof(LaserType.VAMPIRE_L)] = Color.Hex(0xFF3B5C),
        [nameof(LaserType.HUNTER_L)] = Color.Hex(0xFFB52E),
    };

    protected override SceneObject Build(string name, Color row) => new(name)
    {
        new("hum", out var hum, active: false)
        {
            new LaserLook { Color = row }.As(out var look),
            new SoundSource { Sound = WeaponSounds.Beam, PlaysAtOnce = true },
            new PointLight { Color = row, Strength = 1.6f, Radius = 4 },
            new Glow { Color = row, Radius = 0.55f },
        },
        new("flare")
        {
            new SoundSource { Sound = WeaponSounds.Laser }.As(out var zap),
            new BaseFX { audioSource = zap }.As(out var flare),
        },
        new LaserShell { Look = look, baseFX = flare },
        new ShellPropertySetter(),
    };
}
