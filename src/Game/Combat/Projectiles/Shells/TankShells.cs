/*
 * Maps shell names to the kinds that ShellTable builds. A row gives the drawing and the trail, and
 * sets only what differs from ShellKind's defaults: a plain BaseTankShell, radius 0.1, no accent,
 * no flame. No row sets Fall, and Build turns the body's gravity off, which is why these shells
 * fly straight.
 */
using Game.Combat.Projectiles.Special;
using Game.Combat.Sounds;
using static Game.Combat.Projectiles.Shells.ShellPaints;

namespace Game.Combat.Projectiles.Shells;

/// <summary>What the guns of tanks fire: it flies straight on.</summary>
[Resource("1ExplosionObjects/1TankShellType")]
sealed class TankShells : ShellTable
{
    protected override IReadOnlyDictionary<string, ShellKind> Rows => Kinds;

    /// <summary>
    /// Make runs for each shell built, so state such as OnThroughTriggered is that shell's own,
    /// while the row's Model serves them all. IsRocket adds only the flame; special behaviour comes
    /// from the component. A key written twice would not fail: the later row would replace the
    /// earlier. The count given to Bundle is matched by hand to the component's ComboCount, 3 or 4.
    /// </summary>
    static readonly IReadOnlyDictionary<string, ShellKind> Kinds = new Dictionary<string, ShellKind>
    {
        ["SS"] = new(pen => pen.Round(Steel, Cream), 0xFFA838),
        ["HE"] = new(pen => pen.Round(Orange, Yellow), 0xFF7A22),
        ["HEP"] = new(pen => pen.Spike(Orange, Steel), 0xFFB95A) { Accent = ShellSounds.Piercer },
        ["AP"] = new(pen => pen.Spike(Blue, Steel), 0x6FB4FF) { Accent = ShellSounds.Piercer },

        ["HERA"] = new(TankShellDrawings.Hera, 0xFF5A1E) { IsRocket = true, Accent = ShellSounds.Rocket },
        ["HESQ"] = new(TankShellDrawings.Hesq, 0xFF7AA2),
        ["APC"] = new(TankShellDrawings.Apc, 0xA9C8FF) { Accent = ShellSounds.Piercer },
        ["APCR"] = new(TankShellDrawings.Apcr, 0xE6F2FF) { Accent = ShellSounds.Piercer },
        ["HVAP"] = new(TankShellDrawings.Hvap, 0xFFF04A) { Accent = ShellSounds.Piercer },
        ["HEAT"] = new(TankShellDrawings.Heat, 0xFF3A2A),
        ["COMBO_HE_S"] = new(pen => pen.Bundle(3, Green, Yellow), 0x86E84A) { Make = () => new ComboHEShell() },

        ["HESH"] = new(TankShellDrawings.Hesh, 0xB48CFF),
        ["HE_FRAG"] = new(TankShellDrawings.HeFrag, 0xFFD21E),
        ["APFSDS"] = new(TankShellDrawings.Apfsds, 0x4AF0FF) { Radius = 0.07f, Accent = ShellSounds.Piercer },
        ["VAMPIRE"] = new(TankShellDrawings.Vampire, 0xF0204A) { Accent = ShellSounds.Magic },
        ["APRA"] = new(TankShellDrawings.Apra, 0x5A8CFF) { IsRocket = true, Accent = ShellSounds.Rocket },
        ["SHIELD_BOOST_S"] = new(TankShellDrawings.ShieldBoostS, 0x3AF2DA) { Make = () => new ShieldBoostShell(), Accent = ShellSounds.Magic },
        ["METEOR_HE_S"] = new(TankShellDrawings.MeteorHeS, 0xFF4A08)
        {
            Make = () => new MeteorHEShell(),
            Radius = 0.14f,
            IsRocket = true,
            Accent = ShellSounds.Rocket,
        },
        ["PIRATE_CANNONBALL_S"] = new(TankShellDrawings.PirateCannonballS, 0xE8D8B8) { Make = () => new PirateCannonBall(), Radius = 0.14f },
        ["COMBO4_HE_S"] = new(pen => pen.Bundle(4, Brass, Red), 0xD8FF3A) { Make = () => new Combo4HEShell() },
    };
}
