/*
 * Lists the heavy shells by name for ShellTable, which builds each from its row; Heavy gives the
 * rows their shared size and fall, and a with-expression changes what differs.
 */
using Game.Combat.Projectiles.Special;
using static Game.Combat.Projectiles.Shells.ShellPaints;

namespace Game.Combat.Projectiles.Shells;

/// <summary>What the largest guns fire: it falls a little on its way.</summary>
[Resource("1ExplosionObjects/6HeavyShellType")]
sealed class HeavyShells : ShellTable
{
    const float Radius = 0.17f, Scale = 1.6f;

    protected override IReadOnlyDictionary<string, ShellKind> Rows => Kinds;

    /// <summary>
    /// A with-expression replaces Fall as a whole, so LITE_HS has to set isHeavyShell again.
    /// </summary>
    static readonly IReadOnlyDictionary<string, ShellKind> Kinds = new Dictionary<string, ShellKind>
    {
        ["HSS"] = Heavy(pen => pen.Round(Iron, Brass), 0xFFA838),
        ["HE_HS"] = Heavy(HeavyDrawings.HeHs, 0xFF6A18),
        ["AP_HS"] = Heavy(HeavyDrawings.ApHs, 0x5AA4FF),
        ["LITE_HS"] = Heavy(HeavyDrawings.LiteHs, 0xE8C890) with { Fall = () => new() { isHeavyShell = true, isLiteHeavyShell = true } },
        ["HRHE_HS"] = Heavy(pen => pen.Ball(Violet, 0.12f).Bolts(Spark, 5, 0.13f, 0.085f), 0xE08CFF) with { Make = () => new TBHETankShell { tR = 1 } },
    };

    /// <summary>
    /// Scaling from the tail would push the middle forward, so the tail moves back by 0.25 * 0.6 =
    /// 0.15: a usual shell then spans -0.15 to 0.65, and its middle stays at 0.25.
    /// </summary>
    static ShellKind Heavy(Action<Pen> draw, uint trail) =>
        new(pen => draw(pen.At(new(0, ShellModel.Length / 2 * (1 - Scale), 0), scale: Scale)), trail)
        {
            Radius = Radius,
            Fall = () => new() { isHeavyShell = true },
        };
}
