/*
 * Describes the suitcase shell: its look, and a T34_Shell for its behaviour, which T34Turret fires
 * as every fourth shot.
 */
using Game.Combat.Projectiles.Shells;
using Game.Combat.Sounds;
using static Game.Presentation.Paints;

namespace Game.Tanks.T34;

/// <summary>A suitcase that nobody has closed properly.</summary>
[Resource("1ExplosionObjects/0CommonType/T34_Shell")]
sealed class SuitcaseTemplate : ShellTemplate
{
    protected override ShellKind Kind { get; } = new(Draw, 0xFFC23A) { Make = static () => new T34_Shell(), Radius = 0.16f, Accent = ShellSounds.Piercer };

    static void Draw(Pen shell)
    {
        var middle = ShellModel.Length / 2;
        shell.In(0xB5522E).Box(0, middle, 0, 0.34f, 0.5f, 0.2f, 0.04f);
        // The bands are 0.015 wider and deeper than the case, so they stand out from it.
        foreach (var end in new[] { -0.14f, 0.14f })
            shell.In(Brass).Box(0, middle + end, 0, 0.355f, 0.05f, 0.215f, 0.01f);
        shell.In(Dark).Hoop(new(0, middle, 0.13f), Vector3.UnitX, 0.06f, 0.02f, 10);
    }
}
