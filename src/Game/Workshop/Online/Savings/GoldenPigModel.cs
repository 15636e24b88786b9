/*
 * Turns PiggyBankModel golden by overriding its two paints, and answers false to its IsChina.
 */
using Game.Workshop.Online.Landmarks;

namespace Game.Workshop.Online.Savings;

/// <summary>A piggy bank of pure gold.</summary>
sealed class GoldenPigModel : PiggyBankModel
{
    protected override Paint Skin { get; } = new(0xFFB422, 0.8f);
    protected override Paint Snout { get; } = new(0xE07C14, 0.7f);
    protected override bool IsChina => false;
}
