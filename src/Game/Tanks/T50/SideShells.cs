/*
 * Describes three shells, each bound to a resource path, by one ShellKind that says how the shell
 * is drawn and made. The first two make a plain ArmadaTankShell and differ in its armadaShellType.
 * The third makes a GuillotineShell, and loads it with the Guillotine that the shell strikes with
 * when it hurts someone.
 */
using Game.Combat.Projectiles.Shells;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using static Game.Combat.Projectiles.Shells.ShellPaints;

namespace Game.Tanks.T50;

[Resource("1ExplosionObjects/0CommonType/ArmadaAPShell")]
sealed class ArmadaAPShellTemplate : ShellTemplate
{
    protected override ShellKind Kind { get; } = new(static pen => pen.Spike(Brass, Steel), 0xFFD27A)
    {
        Make = static () => new ArmadaTankShell { armadaShellType = ArmadaShellType.AP },
        Accent = ShellSounds.Piercer,
    };
}

[Resource("1ExplosionObjects/0CommonType/ArmadaMortar")]
sealed class ArmadaMortarTemplate : ShellTemplate
{
    protected override ShellKind Kind { get; } = new(static pen => pen.Mortar(Iron, Brass), 0xFF9A3A)
    {
        Make = static () => new ArmadaTankShell { armadaShellType = ArmadaShellType.Mortar },
        Fall = static () => new(),
        Radius = 0.13f,
    };
}

/// <summary>What the sides of the Magnet fire: a blade between two magnets.</summary>
[Resource("1ExplosionObjects/0CommonType/ArmadaGuillotineShell")]
sealed class ArmadaGuillotineShellTemplate : ShellTemplate
{
    /// <summary>
    /// Load has to supply the Guillotine: GuillotineShell searches below itself for one, inactive
    /// ones included, and relies on finding it.
    /// </summary>
    protected override ShellKind Kind { get; } = new(Draw, 0x53E6F2)
    {
        Make = static () => new GuillotineShell { armadaShellType = ArmadaShellType.Guillotine, damage = new() { dontHurtSelf = true } },
        Load = static () => [new("blow") { new Guillotine { Away = 3, CutsByHit = true } }],
        Radius = 0.16f,
        Report = WeaponSounds.Railgun,
    };

    static void Draw(Pen pen)
    {
        // Four corners at two depths give eight points: a blade 0.52 wide and 0.03 thick, whose
        // upper edge climbs from 0.3 on one side to 0.52 on the other.
        pen.In(White).Convex(0.008f, from side in new[] { -0.015f, 0.015f }
                                     from corner in new Vector2[] { new(-0.26f, 0.1f), new(0.26f, 0.1f), new(-0.26f, 0.3f), new(0.26f, 0.52f) }
                                     select new Vector3(corner.X, corner.Y, side));
        foreach (var side in new[] { -1, 1 })
            pen.In(Red).Box(side * 0.2f, 0.06f, 0, 0.13f, 0.2f, 0.1f, 0.015f);
        pen.In(Halo).Box(0, 0.06f, 0, 0.26f, 0.05f, 0.05f, 0.01f);
    }
}
