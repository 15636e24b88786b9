using Game.Battle.Modes;
using Game.Combat;
using Game.Workshop.Online.Landmarks;

namespace Game.Workshop.Online.Savings;

/// <summary>On the map with the great pig people begin beside it, and see all of it. Later they come back somewhere round it: from the edge of the map one would mostly see what lies beyond.</summary>
sealed class PigFightMode : ChaosFightMode
{
    /// <summary>Metres from the pig: to its left or its right, at most for those who come back, and at least for computers, which it would hide. These also keep away from its gold.</summary>
    const float Aside = 7, Far = 13, Clear = 13, ClearOfGold = 7;

    /// <summary>Seconds of the battle after which nobody begins any more, but comes back.</summary>
    const float Opening = 5;

    const int Tries = 40;

    /// <summary>Computers begin where one sees them.</summary>
    public override void OnAddPlayerStartPosAndTeamID(BaseLifeObject lifeObject, int seatID, out int teamID, out Vector3 startPos)
    {
        base.OnAddPlayerStartPosAndTeamID(lifeObject, seatID, out teamID, out startPos);
        if (lifeObject.controledByPlayer || Scene.Find<PiggyBankPlace>() is not { } pig)
            return;
        for (var i = 0; i < Tries && IsHidden(startPos - pig.Object.Position); i++)
            base.OnAddPlayerStartPosAndTeamID(lifeObject, seatID, out teamID, out startPos);
    }

    /// <param name="place">From the pig.</param>
    static bool IsHidden(Vector3 place) => place.Length() < Clear || CoinsModel.Stacks.Any(gold => Vector3.Distance(place, new(gold.X, place.Y, gold.Z)) < ClearOfGold);

    protected override Vector3 AnyStart()
    {
        if (Scene.Find<PiggyBankPlace>() is not { } pig)
            return base.AnyStart(); // this is somebody else's map
        var middle = pig.Object.Position;
        if (GameCtrl.GameTime <= Opening)
            return middle + new Vector3(Chance.Of([-Aside, Aside]), 0, 0);
        var start = base.AnyStart();
        for (var i = 0; i < Tries && Vector3.Distance(start, middle) > Far; i++)
            start = base.AnyStart();
        return start;
    }
}
