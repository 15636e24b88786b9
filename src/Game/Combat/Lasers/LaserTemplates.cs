/*
 * Builds a template object for each kind of beam from a row of colour and crystal model. The row's
 * key becomes the object's name, which LaserShell parses as an ExplosionObjectType, so a key must
 * be a name in that enum too.
 */
using Game.Combat.Projectiles;
using Game.Combat.Sounds;
using Game.Presentation.Effects;

namespace Game.Combat.Lasers;

/// <summary>All beams. Their colours tell them apart; what they do is in the table of shells.</summary>
[Resource("1ExplosionObjects/5LaserType")]
sealed class LaserTemplates : TemplateTable<(Color Light, CrystalModel Model)>
{
    protected override IReadOnlyDictionary<string, (Color Light, CrystalModel Model)> Rows => Kinds;

    static readonly IReadOnlyDictionary<string, (Color, CrystalModel)> Kinds = new Dictionary<string, (Color, CrystalModel)>
    {
        // LaserTurret puts its shotLight, if it has one, over the look's colour for this kind.
        [nameof(LaserType.SL)] = Of(0x35D8F0),
        [nameof(LaserType.AP_L)] = Of(0xA66BFF),
        [nameof(LaserType.NANO_L)] = Of(0x4DF08A),
        [nameof(LaserType.VAMPIRE_L)] = Of(0xFF3B5C),
        [nameof(LaserType.HUNTER_L)] = Of(0xFFB52E),
    };

    protected override SceneObject Build(string name, (Color Light, CrystalModel Model) row) => new(name)
    {
        new("hum", active: false)
        {
            // LaserShell switches the object that holds this look, so sound, light and glow come
            // and go with the beam, and also while it only aims.
            new LaserLook { Color = row.Light }.As(out var look),
            new SoundSource { Sound = WeaponSounds.Beam, PlaysAtOnce = true },
            new PointLight { Color = row.Light, Strength = 1.6f, Radius = 4 },
            new Glow { Color = row.Light, Radius = 0.55f },
        },
        new("flare")
        {
            new SoundSource { Sound = WeaponSounds.Laser }.As(out var zap),
            new BaseFX { audioSource = zap }.As(out var flare),
        },
        new("crystal", out var crystal) { row.Model.Stand() },
        new LaserShell { Look = look, baseFX = flare, Crystal = crystal },
        new ShellPropertySetter(),
    };

    /// <summary>
    /// Beam and crystal take the same number, so one edit changes both.
    /// </summary>
    static (Color, CrystalModel) Of(uint rgb) => (Color.Hex(rgb), new(rgb));
}
