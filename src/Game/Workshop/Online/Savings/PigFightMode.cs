using Game.Battle.Modes;

namespace Game.Workshop.Online.Savings;

/// <summary>On the map with the great pig all people begin before it or behind it, and so near that they see it whole: from its sides one would mostly see what lies beyond the map.</summary>
sealed class PigFightMode : ChaosFightMode
{
    /// <summary>Metres to each side of the pig, and before it or behind it, at least and at most.</summary>
    const float Aside = 7.5f, Near = 5.5f, Far = 9.8f;

    /// <summary>Seconds of the battle after which whoever comes back may do so from farther away.</summary>
    const float Opening = 5;

    const int Tries = 40;

    protected override Vector3 AnyStart()
    {
        var start = base.AnyStart();
        for (var i = 0; i < Tries && !SeesPig(start) && CMapGameSceneModule.Instance?.Content is not { map_id: not 0 }; i++)
            start = base.AnyStart();
        return start;
    }

    static bool SeesPig(Vector3 start) => MathF.Abs(start.X) <= Aside && (MathF.Abs(start.Z) is >= Near and <= Far || GameCtrl.GameTime > Opening);
}
