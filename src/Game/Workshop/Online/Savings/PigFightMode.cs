using Game.Battle.Modes;
using Game.Workshop.Online.Landmarks;

namespace Game.Workshop.Online.Savings;

/// <summary>On the map with the great pig people begin beside it, and see all of it. Later they come back somewhere round it: from the edge of the map one would mostly see what lies beyond.</summary>
sealed class PigFightMode : ChaosFightMode
{
    /// <summary>Metres from the pig, to its left or its right.</summary>
    public const float Aside = 6.6f;

    /// <summary>Metres from the pig: at most for those who come back, and how far up or down the map at least for computers, which it would hide.</summary>
    const float Far = 13, Clear = 12;

    /// <summary>Seconds of the battle after which nobody begins any more, but comes back.</summary>
    const float Opening = 5;

    const int Tries = 40;

    /// <summary>On somebody else's map there is no pig, and no gold.</summary>
    [TextKey] public override string InGameModeKey => Landmark.IsMissing ? base.InGameModeKey : "GMIT_In_PigFight";

    /// <summary>Computers come from both ends of the map: nobody lurks behind the pig.</summary>
    protected override Vector3 AnyComputerStart()
    {
        var start = base.AnyComputerStart();
        if (Scene.Find<PiggyBankPlace>() is { } pig)
            for (var i = 0; i < Tries && MathF.Abs(start.Z - pig.Object.Position.Z) < Clear; i++)
                start = base.AnyComputerStart();
        return start;
    }

    protected override Vector3 AnyStart()
    {
        if (Scene.Find<PiggyBankPlace>() is not { } pig)
            return base.AnyStart();
        var middle = pig.Object.Position;
        if (GameCtrl.GameTime <= Opening)
            return middle + new Vector3(Chance.Of([-Aside, Aside]), 0, 0);
        var start = base.AnyStart();
        for (var i = 0; i < Tries && Vector3.Distance(start, middle) > Far; i++)
            start = base.AnyStart();
        return start;
    }
}
