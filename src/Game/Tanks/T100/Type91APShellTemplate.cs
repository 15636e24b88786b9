/*
 * Describes a shell by its trail, radius and sounds, and passes Draw to its kind for the looks.
 */
using Game.Combat.Projectiles.Shells;
using Game.Combat.Sounds;

namespace Game.Tanks.T100;

/// <summary>A steel spike that comes down from high above.</summary>
[Resource("1ExplosionObjects/0CommonType/Type91APShell")]
sealed class Type91APShellTemplate : ShellTemplate
{
    protected override ShellKind Kind { get; } = new(Draw, trail: 0xBFE4FF)
    {
        Fall = () => new(),
        Radius = 0.13f,
        Report = T100Sounds.BigGun,
        Accent = ShellSounds.Piercer,
    };

    static void Draw(Pen pen)
    {
        // Each pair is radius and height. The iron ends at (0.13, 0.2), just where the white nose
        // starts; change both together, or a gap opens.
        pen.In(ShellPaints.Iron).Lathe(16, (0, -0.05f), (0.1f, -0.05f), (0.13f, 0.02f), (0.13f, 0.2f));
        pen.In(ShellPaints.White).Lathe(16, (0.13f, 0.2f), (0.11f, 0.32f), (0.06f, 0.5f), (0, 0.68f));
        pen.Band(0.08f, 0.13f);
        pen.Fins(ShellPaints.Sky, 4, reach: 0.2f, length: 0.12f);
    }
}
