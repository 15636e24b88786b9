/*
 * Describes the bomb that AegisTurret fires from its mortars: how it is made, how it sounds and
 * how it is drawn.
 */
using Game.Combat.Projectiles.Shells;
using Game.Combat.Sounds;
using static Game.Presentation.Paints;

namespace Game.Tanks.AegisTank;

/// <summary>A round bomb with a burning fuse.</summary>
[Resource("1ExplosionObjects/0CommonType/AegisMortar")]
sealed class MortarTemplate : ShellTemplate
{
    protected override ShellKind Kind { get; } = new(Draw, 0xFFB23A)
    {
        Make = static () => new AegisMortar(), Radius = 0.15f, Fall = static () => new(), Report = GunSounds.Howitzer,
    };

    static void Draw(Pen shell)
    {
        var middle = ShellModel.Length / 2;
        shell.In(Dark).Ball(new(0, middle, 0), 0.17f);
        shell.In(Brass).Hoop(new(0, middle, 0), Vector3.UnitY, 0.168f, 0.02f);
        // The fuse starts 0.16 below the middle, just inside the ball of 0.17, so no gap shows;
        // the ember at 0.27 covers its end at 0.25.
        shell.In(Cream).Rod(new(0, middle - 0.16f, 0), new(0, middle - 0.25f, 0), 0.022f);
        shell.In(Ember).Ball(new(0, middle - 0.27f, 0), 0.035f, 8);
    }
}
