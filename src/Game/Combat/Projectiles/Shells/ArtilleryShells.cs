/*
 * Lists the artillery shells by name, each with its drawing, its trail colour and, where it needs
 * one, its own way to be made or loaded. The rows start from Lobbed, which gives them the same
 * radius and fall.
 */
using Game.Combat.Clusters;
using Game.Combat.Projectiles.Special;
using static Game.Combat.Projectiles.Shells.ShellPaints;

namespace Game.Combat.Projectiles.Shells;

/// <summary>What artillery lobs over walls.</summary>
[Resource("1ExplosionObjects/2ArtilleryShellType")]
sealed class ArtilleryShells : ShellTable
{
    const float Radius = 0.13f;

    protected override IReadOnlyDictionary<string, ShellKind> Rows => Kinds;

    static readonly IReadOnlyDictionary<string, ShellKind> Kinds = new Dictionary<string, ShellKind>
    {
        ["SAS"] = Lobbed(pen => pen.Mortar(Steel, Cream), 0xFFA838),
        ["HE_AS"] = Lobbed(pen => pen.Mortar(Orange, Yellow), 0xFF7A22),
        ["AP_AS"] = Lobbed(pen => pen.Mortar(Blue, Steel), 0x6FB4FF),
        ["HUNTER_AS"] = Lobbed(ArtilleryDrawings.HunterAs, 0x7AE03A) with { Make = () => new SpeedBaseShell { affectCritRate = true } },
        ["CLUSTER_AS"] = Lobbed(ArtilleryDrawings.ClusterAs, 0xF08CFF) with
        {
            Make = () => new Type3AntiAircraftShell { subShellDamageMulti = 0.5f },
            Load = () => Bomblets.Handful(0.25f),
        },
        ["HRHE_AS"] = Lobbed(ArtilleryDrawings.HrheAs, 0xFFF27A) with { Make = () => new TBHETankShell { tR = 1 } },
    };

    /// <summary>
    /// A row's "with" changes a copy, so whatever it doesn't name stays as set here. Fall is a
    /// function, as Make is in the rows, so each call yields a new object and no two shells share
    /// one.
    /// </summary>
    static ShellKind Lobbed(Action<Pen> draw, uint trail) => new(draw, trail) { Radius = Radius, Fall = () => new() };
}
