using Game.Battle.Modes;

namespace Game.Workshop.Online.Savings;

/// <summary>On the map with the great pig all begin before it or behind it: from its sides one would mostly see what lies beyond the map.</summary>
sealed class PigFightMode : ChaosFightMode
{
    /// <summary>Metres to each side of the pig.</summary>
    const float Aside = 7.5f;

    const int Tries = 20;

    protected override Vector3 AnyStart()
    {
        var start = base.AnyStart();
        for (var i = 0; i < Tries && MathF.Abs(start.X) > Aside && CMapGameSceneModule.Instance?.Content is not { map_id: not 0 }; i++)
            start = base.AnyStart();
        return start;
    }
}
