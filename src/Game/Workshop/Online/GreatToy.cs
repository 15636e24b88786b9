using Game.Ai.Navigation;
using Game.Battle.Hud;
using Game.Combat;
using Game.Combat.Damages;
using Game.Workshop.Online.Shop;

namespace Game.Workshop.Online;

/// <summary>Something large that strikes tanks in an arena. They fly aside and see stars, and whoever has brought that about is told.</summary>
abstract partial class GreatToy : BaseNetComponent
{
    /// <summary>Seconds for which one sees stars.</summary>
    const float Stars = 1.8f;

    /// <summary>What is heard besides the tank.</summary>
    protected virtual Sound? Blow => null;

    /// <summary>So much of a tank's hit points, but never the last.</summary>
    protected static int ShareOf(NetTankBody tank, float share) => Math.Min((int)(tank.maxHp * share), tank.hp - 1);

    /// <summary>Where a tank comes down that is struck from above.</summary>
    /// <param name="away">Metres from the middle of the blow.</param>
    protected static Vector3 BesideOf(Vector3 blow, NetTankBody tank, float away)
    {
        var way = ((tank.Object.Position - blow) with { Y = 0 }).Normalised();
        return OnGround(blow + (way == default ? Vector3.UnitX : way) * away);
    }

    /// <summary>Server: it leaves something for whoever comes.</summary>
    /// <param name="path">Its template.</param>
    protected static void Bring(string path, Vector3 place)
    {
        var thing = Template.Draft(path);
        thing.LocalPosition = OnGround(place);
        Scene.Active.Add(thing);
        Network.Spawn(thing);
    }

    static Vector3 OnGround(Vector3 place) => NavGround.instance?.Nearest(place) ?? place;

    /// <summary>Server: it strikes a tank, which flies to a place.</summary>
    /// <param name="seconds">That it flies.</param>
    /// <param name="by">Who has set the toy going, if anybody has.</param>
    protected void Strike(NetTankBody tank, int damage, Vector3 place, float seconds, Shooter by = default)
    {
        tank.SerAPI_ApplyDamage(new() { isRealDamage = true, damage = damage, By = by }, by.Object ?? Object);
        tank.ThrowTo(place, seconds);
        RpcStruck(tank);
        Praise(by, tank);
    }

    /// <summary>Server: tells whoever has set the toy going that it has struck one of his enemies.</summary>
    protected void Praise(Shooter by, NetTankBody tank)
    {
        if (by.Object?.Find<NetTankBody>() is { } player && player != tank && by.IsHostile(tank))
            TargetPraise(player.Net.Owner);
    }

    [ClientCall] public partial void RpcStruck(NetTankBody? tank);
    void OnRpcStruck(NetTankBody? tank)
    {
        if (tank == null || !Config.activateFX)
            return;
        Blow?.PlayAt(tank.Object.Position);
        tank.Object.Add(new SeesStars { Seconds = Stars });
    }

    /// <summary>It was this player's doing.</summary>
    [TargetCall] public partial void TargetPraise(Connection? player);
    void OnTargetPraise() => GameTipsPool.ShowGameTip(Localization.Get("great_toy_strikes"), positive: true);
}
