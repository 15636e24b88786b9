using Game.Ai.Navigation;
using Game.Battle;
using Game.Combat;
using Game.Combat.Frames;
using Game.Workshop.Online.Landmarks;

namespace Game.Workshop.Online.Savings;

/// <summary>
/// The great piggy bank is full of gold. Each shell that hits it counts: it gets cracks, and spills a coin out of each. After the last crack, or when the battle has gone on for
/// long enough, the great mallet wakes up and smashes it. Who stands there flies aside, and what was in it belongs to whoever takes it. See <see cref="JackpotView"/>.
/// </summary>
sealed partial class Jackpot : GreatToy
{
    /// <summary>Metres around the pig in which the mallet throws tanks away.</summary>
    public const float Reach = 7;

    /// <summary>Seconds of the battle after which the mallet comes anyway.</summary>
    const float Latest = 80;

    /// <summary>Metres from the middle of the pig to where its first coins roll, and to where thrown tanks come down.</summary>
    const float Spill = 5.8f, Away = 10;

    /// <summary>Seconds for which one flies there, and the share of one's hit points that it costs. It never costs the last.</summary>
    const float Flight = 0.9f, Pain = 0.2f;

    /// <summary>Seconds after the blow in which all that flies has come down.</summary>
    const float Shower = 0.7f;

    /// <summary>What is in it, and how far from its middle that comes to lie, in metres: evenly around it, and the coins so far apart that nobody gets them all at once.</summary>
    static readonly (string Path, int Count, float Far)[] Savings = [("Pickups/RandomCube", 3, 2.4f), ("Arenas/StarCoin/one", 5, 7), ("Pickups/PlasterForAll", 2, 4.6f)];

    PiggyBankPlace? pig;
    MalletPlace? mallet;
    bool isOpen;

    [Sync] public partial PigFate Fate { get; private set; }

    protected override void OnStart()
    {
        (pig, mallet) = (Scene.Find<PiggyBankPlace>(), Scene.Find<MalletPlace>());
        pig?.Hit += Suffer;
    }

    protected override void OnDestroy() => pig?.Hit -= Suffer;

    protected override void OnFixedUpdate()
    {
        if (Fate.Age >= PigFate.Rise)
            mallet.Alive()?.GiveWay();
        if (Fate.IsBroken)
            pig.Alive()?.GiveWay();
        if (!Network.IsServer || NetGameController.instance is not { state: GameState.InGame, IsWarmUp: false } game || pig.Alive() == null)
            return;
        if (!Fate.IsMalletAwake && game.GameTime >= Latest)
            Wake();
        if (!Fate.IsBroken || isOpen)
            return;
        isOpen = true;
        foreach (var tank in BaseLifeObject.LifeObjectsPool.OfType<NetTankBody>().Where(tank => tank.hp > 0 && Vector3.Distance(tank.Object.Position, Object.Position) < Reach).ToArray())
            Strike(tank, ShareOf(tank, Pain), BesideOf(Object.Position, tank, Away), Flight);
        After(Shower, Open);
    }

    void Suffer()
    {
        if (!Network.IsServer || Fate.IsMalletAwake || NetGameController.instance is not { state: GameState.InGame, IsWarmUp: false })
            return;
        var before = Fate.Cracks;
        Fate = Fate with { hits = Fate.hits + 1 };
        if (Fate.Cracks == PigFate.MostCracks)
            Wake();
        else if (Fate.Cracks > before)
            Bring("Arenas/StarCoin/one", Object.Position - Vector3.Transform(pig!.Blow, Space.Turn(0, 30 * Fate.Cracks - 45)) * Spill); // about to whoever has hit it
    }

    void Wake() => Fate = Fate with { frame = NetFrame.CurrentFrame };

    void Open()
    {
        foreach (var (path, count, far) in Savings)
            for (var i = 0; i < count; i++)
                Bring(path, Object.Position + Vector3.Transform(new(0, 0, far), Space.Turn(0, 360f * (i + 0.5f) / count)));
        NavGround.instance?.Goals.Add(Object.Position); // computers like gold, too
    }
}
