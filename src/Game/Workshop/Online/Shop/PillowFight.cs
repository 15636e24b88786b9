using Game.Ai.Navigation;
using Game.Battle;
using Game.Combat;
using Game.Combat.Damages;
using Game.Workshop.Guards;
using Game.Workshop.Online.Landmarks;

namespace Game.Workshop.Online.Shop;

/// <summary>
/// Three shells are too much for the owl, and so is the noise of the last act: then it throws a pillow at whoever is nearest to it. So one can lure others there, and fire.
/// </summary>
sealed partial class PillowFight : GreatToy
{
    /// <summary>Seconds: from when it loses patience until the pillow hits, from one to the next at least, and in the last act at most.</summary>
    const float Warning = 1.9f, Rest = 5, Patience = 13;

    /// <summary>Metres: how far it throws, how wide a pillow hits, and how far tanks fly from there, in so many seconds.</summary>
    const float Far = 28, Breadth = 4, Away = 8, Hop = 0.8f;

    /// <summary>What it costs enemies, and the share of a player's hit points. It never costs his last.</summary>
    const int Harm = 1500;
    const float Pain = 0.15f;

    Watchman? owl;
    float sinceLast;
    bool isCross;

    public required NightShift Shift { get; init; }

    protected override void OnStart()
    {
        owl = Scene.Find<Watchman>();
        owl?.Plush.Broken += Complain;
    }

    protected override void OnDestroy() => owl?.Plush.Broken -= Complain;

    void Complain() => isCross = true;

    protected override void OnFixedUpdate()
    {
        if (!Network.IsServer || owl.Alive() is not { } thrower || NetGameController.instance is not { state: GameState.InGame })
            return;
        sinceLast += Time.Delta;
        if (sinceLast < (isCross ? Rest : Shift.IsLastAct ? Patience : float.MaxValue) || Nearest() is not { } victim)
            return;
        var (place, by) = (victim.Object.Position, isCross ? thrower.Plush.By : default);
        (sinceLast, isCross) = (0, false);
        thrower.Plush.Restore();
        RpcThrow(place);
        After(Warning, () => Hit(place, by));
    }

    /// <summary>Who waits for his act is hidden from it.</summary>
    NetTankBody? Nearest() => BaseLifeObject.LifeObjectsPool.OfType<NetTankBody>().Where(tank => tank.hp > 0 && WayTo(tank) < Far && tank.Object.Find<Waiting>() == null).MinBy(WayTo);

    float WayTo(NetTankBody tank) => Vector3.Distance(tank.Object.Position, owl!.Object.Position);

    void Hit(Vector3 place, Shooter by)
    {
        foreach (var tank in BaseLifeObject.LifeObjectsPool.OfType<NetTankBody>().Where(tank => tank.hp > 0 && Vector3.Distance(tank.Object.Position, place) < Breadth).ToArray())
        {
            var there = tank.Object.Position + ((tank.Object.Position - owl!.Object.Position) with { Y = 0 }).Normalised() * Away;
            if (tank.teamID == Construct_Tank.Team)
                Strike(tank, Harm, there, Hop, by); // it may fly off the table
            else
                Strike(tank, ShareOf(tank, Pain), NavGround.instance?.Nearest(there) ?? tank.Object.Position, Hop, by);
        }
    }

    [ClientCall] public partial void RpcThrow(Vector3 place);
    void OnRpcThrow(Vector3 place)
    {
        if (!Config.activateFX || owl.Alive() is not { } thrower)
            return;
        thrower.Throw();
        LandingMark.Show(place, Warning);
        After(Watchman.Swing, () => Pillow.Throw(thrower.Tip, place, Warning - Watchman.Swing));
    }
}
