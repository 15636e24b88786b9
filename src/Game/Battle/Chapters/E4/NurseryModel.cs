using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>The corner of the attic where somebody sleeps: boards as blue as the evening, and boxes in soft lilac.</summary>
sealed class NurseryModel(BattleMap map) : AtticModel(map, boards: 0x6C9CD8)
{
    static readonly (Paint Cover, Paint Trim)[] Soft = [(new(0xFFB0CC, 0.02f), new(0xFFF4F8, 0.05f)), (new(0xF4F0FF, 0.02f), new(0xFF9CB8, 0.05f))];

    protected override (Paint Cover, Paint Trim)[] Pillows => Soft;
    protected override Paint Card => new(0xC4A4F0, 0.02f);
    protected override Paint[] Tapes => [new(0xE6D8FF, 0.1f)];
    protected override bool IsPlain => true;
}
