using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>The corner of the attic where somebody sleeps: boards as blue as the evening, and boxes in soft lilac.</summary>
sealed class BedtimeAtticModel(BattleMap map) : AtticModel(map, boards: 0x6C9CD8)
{
    protected override Paint Card => new(0xC4A4F0, 0.02f);
    protected override Paint Tape => new(0xE6D8FF, 0.1f);
}
