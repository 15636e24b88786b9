using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>The attic after bedtime, all in blue. Two lamps light the boards around them: one on whoever hides in the marked cell, and a real one.</summary>
sealed class DarkAtticModel(BattleMap map) : AtticModel(map, boards: 0x7C62B8)
{
    /// <summary>How far the light takes to fade, in metres.</summary>
    const float Fading = 3.2f;

    static readonly Color Warm = Color.Hex(0xFFD862), Ember = Color.Hex(0xFF9C58);

    /// <summary>From the light of the one to that of the other, in metres.</summary>
    static readonly Vector3 Aside = new(15, 0, -3);

    protected override Paint Card => new(0x6E86E4, 0.02f);

    /// <summary>It glows like embers where it fades.</summary>
    protected override (Color, float) LightAt(Vector3 place)
    {
        var share = Math.Clamp(MathF.Max(10.4f - place.Length(), 6 - Vector3.Distance(place, Aside)) / Fading, 0, 1);
        return (Color.Lerp(Ember, Warm, Ease.Smooth(share)), Ease.Smooth(MathF.Min(1, 1.5f * share)));
    }
}
