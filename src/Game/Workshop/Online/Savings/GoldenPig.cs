using Game.Battle;
using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.Frames;

namespace Game.Workshop.Online.Savings;

/// <summary>
/// In the last minute a golden pig comes from the sky, and hops about. Some hits, whoever lands them, and it loses a coin that is worth more than others, towards him who
/// has fired the last. Whoever is below it when it comes down flies aside. At the end it bursts. See <see cref="GoldenPigView"/>.
/// </summary>
sealed partial class GoldenPig : GreatToy
{
    /// <summary>Seconds of the battle that are left when one hears of it, and when it bursts.</summary>
    const float First = 60, Last = 12;

    /// <summary>How many coins are in it, and for how many hits it gives one of them.</summary>
    public const int Coins = 6, Hits = 2;

    /// <summary>Metres: how far a coin flies, how near one is struck, and how far from there one comes down.</summary>
    const float Throw = 3.8f, Breadth = 3, Away = 7;

    /// <summary>Seconds for which one flies there, and the share of one's hit points that it costs. It never costs the last.</summary>
    const float Flight = 0.8f, Pain = 0.1f;

    int landings;

    /// <summary>Where it is. It is solid only while it sits.</summary>
    public required SceneObject Place { get; init; }
    public required Collider Body { get; init; }
    public required Fragile Skin { get; init; }

    [Sync] public partial PigHops Hops { get; private set; }

    /// <summary>Where its gold is: it, or the nearest coin if it has burst. Null if there is none.</summary>
    public Vector3? GoldFrom(Vector3 here) => Hops.IsHere ? Object.Position + Hops.PlaceOf(PigHops.LandingsAt(Hops.Age))
        : Hops.frame == 0 ? null
        : Scene.FindAll<StarCoin>().Where(static coin => !coin.Triggered).MinBy(coin => Vector3.DistanceSquared(coin.Object.Position, here))?.Object.Position;

    protected override void OnStart() => Skin.Broken += Lose;
    protected override void OnDestroy() => Skin.Broken -= Lose;

    protected override void OnFixedUpdate()
    {
        if (Hops.IsHere)
            Place.LocalPosition = Hops.At(Hops.Age);
        if (Body.IsEnabled != Hops.IsSolid)
            Body.IsEnabled = Hops.IsSolid;
        if (!Network.IsServer || NetGameController.instance is not { state: GameState.InGame, IsWarmUp: false } game)
            return;
        var left = game.PlayMode.GameDuration() - game.GameTime;
        if (Hops.frame == 0 && left <= First)
            Hops = new(NetFrame.CurrentFrame, Coins);
        if (left <= Last)
            while (Hops.IsHere)
                Spill(Vector3.Transform(Vector3.UnitZ, Space.Turn(0, 360 * Hops.coins / Coins)));
        if (!Hops.IsHere || PigHops.LandingsAt(Hops.Age) == landings)
            return;
        landings++;
        foreach (var tank in BaseLifeObject.LifeObjectsPool.OfType<NetTankBody>().Where(tank => tank.hp > 0 && Vector3.Distance(tank.Object.Position, Place.Position) < Breadth).ToArray())
            Strike(tank, ShareOf(tank, Pain), BesideOf(Place.Position, tank, Away), Flight);
    }

    void Lose()
    {
        Skin.Restore();
        if (Network.IsServer && Hops.IsHere)
            Spill(Vector3.Transform(-Skin.Blow, Space.Turn(0, 40 * (Hops.coins % 3 - 1)))); // beside the last one
    }

    /// <summary>It loses a coin.</summary>
    /// <param name="way">Where that flies; a metre long.</param>
    void Spill(Vector3 way)
    {
        Hops = Hops with { coins = Hops.coins - 1 };
        Bring("Arenas/StarCoin/two", Place.Position + way * Throw);
    }
}
