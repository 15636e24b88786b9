using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>The attic after bedtime, all in blue. Two lamps light the boards around them: one on whoever hides in the marked cell, and a real one.</summary>
sealed class DarkAtticModel(BattleMap map) : AtticModel(map, boards: 0x7C62B8)
{
    static readonly Color Yellow = Color.Hex(0xFFD848);

    /// <summary>From the light of the one to that of the other, in metres.</summary>
    static readonly Vector3 Aside = new(15, 0, -3.5f);

    protected override Paint Card => new(0x6E86E4, 0.02f);

    protected override (Color, float) LightAt(Vector3 place) => (Yellow, Beam.Within(MathF.Max(9.2f - place.Length(), 4.6f - Vector3.Distance(place, Aside))));
}
