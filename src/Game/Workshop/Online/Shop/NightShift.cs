using Game.Ai;
using Game.Battle;
using Game.Combat;
using Game.Workshop.Blocks;
using Game.Workshop.Guards;

namespace Game.Workshop.Online.Shop;

/// <summary>
/// What goes on in the toy shop when it is shut, in three acts. First come those who stand about there. Then something knocks in the parcels, and they burst. At last
/// the lights go out, and the boss leaps off his roof. Who comes when follows from where the map has put him: about, walled in, or highest of all.
/// </summary>
sealed partial class NightShift : BaseNetComponent
{
    /// <summary>Enemies who may be left of an act when the next one begins, and seconds of the battle after which it begins anyway.</summary>
    const int Few = 1;
    static readonly float[] Latest = [0, 35, 75];

    /// <summary>Blows until a parcel bursts, and seconds between them, and from one parcel to the next.</summary>
    const int Knocks = 3;
    const float Beat = 0.6f, Gap = 1.7f;

    /// <summary>Seconds for which those of the first act stand about as if they were toys.</summary>
    const float Still = 8;

    /// <summary>Seconds without light before anything comes.</summary>
    const float Dark = 1.1f;

    /// <summary>How far from its parcel a toy jumps, in metres, and for how many seconds.</summary>
    const float Jump = 4, Hop = 0.6f;

    /// <summary>The share of each hit that hurts them: three players shoot at once.</summary>
    const float Hardness = 0.9f;

    /// <summary>Who comes in which act.</summary>
    readonly List<NetTankBody>[] cast = [[], [], []];

    readonly List<(NetTankBody Toy, XYZPos[] Walls)> parcels = [];

    /// <summary>0 until the battle begins, then 1 to 3.</summary>
    [Sync] public partial int Act { get; private set; }

    public bool IsLastAct => Act == cast.Length;

    /// <summary>The strongest of those on the roof.</summary>
    [Sync] public partial NetTankBody? Boss { get; private set; }

    static CMapRoot Map => CMapGameSceneModule.Instance!.targetRoot;

    /// <summary>The player who is nearest to a place, and lives.</summary>
    public static NetTankBody? NearestPlayer(Vector3 place) => BaseLifeObject.LifeObjectsPool.OfType<NetTankBody>()
        .Where(static tank => tank is { teamID: not Construct_Tank.Team, hp: > 0 }).MinBy(tank => Vector3.DistanceSquared(tank.Object.Position, place));

    protected override void OnFixedUpdate()
    {
        if (!Network.IsServer || CMapGameSceneModule.Instance is not { Content.map_id: 0 })
            return; // on somebody else's map it is about to go
        if (cast[0].Count == 0)
            GiveParts();
        if (IsLastAct || NetGameController.instance is not { state: GameState.InGame } game || game.GameTime < Latest[Act] && CountLeft() > Few)
            return;
        Act++;
        if (Act == 2)
        {
            foreach (var tank in cast[0].Where(static tank => !tank.IsDestroyed))
                tank.Object.Find<BTTankController>()?.Rouse(); // nobody has to be looked for
            Run(Unpack());
        }
        else if (Act == 3)
            Run(Descend());
    }

    /// <summary>Of those who have come until now.</summary>
    int CountLeft()
    {
        var left = 0;
        for (var act = 0; act < Act; act++)
            foreach (var tank in cast[act])
                if (tank is { IsDestroyed: false, hp: > 0 })
                    left++;
        return left;
    }

    /// <summary>As soon as they are there.</summary>
    void GiveParts()
    {
        var guards = CMapGameSceneModule.Instance!.Guards.Where(static guard => guard.SubNetObject != null).ToArray();
        var roof = guards.Select(static guard => guard.pos.y).DefaultIfEmpty().Max();
        foreach (var guard in guards)
        {
            var tank = guard.SubNetObject!.Get<NetTankBody>();
            var isAbove = guard.pos.y == roof;
            _ = tank.Injure(Hardness);
            if (!isAbove && WallsOf(guard.pos) is { Length: > 0 } walls)
                parcels.Add((tank, walls));
            else if (!isAbove)
            {
                cast[0].Add(tank);
                tank.Object.Get<BTTankController>().Courtesy = Still;
                continue;
            }
            cast[isAbove ? 2 : 1].Add(tank);
            tank.Object.Add(new Waiting { IsSafe = isAbove });
        }
        Boss = cast[^1].MaxBy(static tank => tank.maxHp);
    }

    /// <summary>The bricks around a cell, if nobody gets out of it.</summary>
    static XYZPos[] WallsOf(XYZPos cell)
    {
        var blocks = Map.Blocks!;
        return blocks.IsWalledIn(cell)
            ? [.. from x in Enumerable.Range(-1, 3) from z in Enumerable.Range(-1, 3) let wall = cell + new XYZPos(x, 0, z) where blocks[wall].RawID == Block.Brick select wall] : [];
    }

    IEnumerator<Wait> Unpack()
    {
        yield return Wait.Seconds(Dark);
        foreach (var (toy, walls) in parcels)
        {
            Run(Burst(toy, walls));
            yield return Wait.Seconds(Gap);
        }
    }

    IEnumerator<Wait> Burst(NetTankBody toy, XYZPos[] walls)
    {
        var bricks = Map.Object.FindAllBelow<Construct_QuadObject>().First(static kind => kind.Kind == Block.Brick);
        for (var knock = 0; knock < Knocks; knock++)
        {
            foreach (var wall in walls)
                bricks.Knock(wall);
            yield return Wait.Seconds(Beat);
        }
        if (toy.IsDestroyed || toy.Object.Find<Waiting>() is not { } nap)
            yield break; // somebody has opened it before
        nap.Wake();
        if (NearestPlayer(toy.Object.Position) is { } player)
            toy.ThrowTo(toy.Object.Position + ((player.Object.Position - toy.Object.Position) with { Y = 0 }).Normalised() * Jump, Hop);
    }

    /// <summary>His guards first.</summary>
    IEnumerator<Wait> Descend()
    {
        yield return Wait.Seconds(Dark);
        foreach (var tank in cast[2].Where(static tank => tank is { IsDestroyed: false, hp: > 0 }).OrderBy(static tank => tank.maxHp))
        {
            tank.Object.Find<Waiting>()?.Wake();
            tank.Object.Add(new Leaping { Shift = this, IsTireless = tank == Boss });
            yield return Wait.Seconds(Gap);
        }
    }

    /// <summary>Somebody will come down there after so many seconds.</summary>
    [ClientCall] public partial void RpcMark(Vector3 place, float seconds);
    void OnRpcMark(Vector3 place, float seconds) => LandingMark.Show(place, seconds);

    /// <summary>He has come down, and sees stars for so many seconds.</summary>
    [ClientCall] public partial void RpcLanded(NetTankBody? tank, float seconds);
    void OnRpcLanded(NetTankBody? tank, float seconds)
    {
        if (tank != null && Config.activateFX)
            tank.Object.Add(new SeesStars { Seconds = seconds });
    }
}
