using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>The corner of the attic where somebody sleeps: boards as blue as the evening, and calm violet boxes, before which whatever shines stands out.</summary>
sealed class BedtimeAtticModel(BattleMap map) : AtticModel(map, boards: 0x6C9CD8)
{
    protected override Paint Card => new(0x7C68D0, 0.02f);
    protected override Paint Tape => new(0xA892F0, 0.1f);
    protected override Paint Label => new(0x9C84EC, 0.02f);
}
