using Game.Combat.Projectiles.Shells;
using Game.Combat.Sounds;

namespace Game.Tanks.T200;

/// <summary>The lucky clover of the Clover tank: it lies flat in the air and twirls as it flies.</summary>
[Resource("1ExplosionObjects/0CommonType/FourLeafCloverShell")]
sealed class CloverTemplate : ShellTemplate
{
    protected override ShellKind Kind { get; } = new(Draw, 0x8CF04A) { Make = () => new T200Shell(), Radius = 0.14f, Accent = ShellSounds.Magic };

    static void Draw(Pen shell)
    {
        var clover = shell.At(0, ShellModel.Length / 2, 0).Along(default, Vector3.UnitZ).Piece("clover");
        clover.Clover(Clovers.Green, 0.17f, 0.06f);
        clover.In(Clovers.Gold).Ball(default, 0.07f);
    }
}
