using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>The attic on a warm night: boards as green as a meadow, and boxes as blue as the evening.</summary>
sealed class MothsAtticModel(BattleMap map) : AtticModel(map, boards: 0x48C4A8)
{
    protected override Paint Card => new(0x8480EC, 0.02f);
    protected override Paint Tape => new(0xC8D0FF, 0.1f);

    protected override (Color, float) LightAt(Vector3 place) => default; // no moon: here the lamps shine
}
