using Game.Ai;
using Game.Battle.Levels;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.RunningGear;
using Game.Devices.Belts;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E5;

/// <summary>
/// A carton lies where a belt begins. Who drives up is packed up, and nobody touches a parcel. When he drives anew or fires it bursts open, and all who are
/// near gape. A duck goes first.
/// </summary>
sealed class Post : VComponent
{
    /// <summary>So near to the middle of a belt one sits on it, and so near to that of the first one the carton has him, in metres.</summary>
    const float Near = 1.6f, Touch = 1.2f;

    /// <summary>Seconds from one carton to the next, and for which they gape.</summary>
    const float Pause = 1.2f, Gaping = 8;

    /// <summary>So many belts lie before their camp.</summary>
    const int Outside = 4;

    /// <summary>From how near one of them salutes, in metres.</summary>
    const float Respect = 7;

    /// <summary>Of a duck on the belt, in metres per second.</summary>
    const float Pace = 3.2f;

    /// <summary>From the end of the belt to the wall from which the duck then looks on.</summary>
    static readonly Vector3 Stalls = new(1, 2 * BattleMap.BlockHeight, 9);

    /// <summary>The middles of the belts, from the first to the last.</summary>
    public required Vector3[] Way { get; init; }

    /// <summary>The parcel that has been saluted last.</summary>
    SceneObject? saluted;

    protected override void OnStart() => Run(Serve());

    static bool Sits(NetTankBody? tank, params ReadOnlySpan<Vector3> belts) => tank is { IsMoving: false } && IsOn(tank, Near, belts);

    static bool IsOn(NetTankBody? tank, float reach, params ReadOnlySpan<Vector3> belts)
    {
        if (tank is { hp: > 0 })
            foreach (var belt in belts)
                if (Vector3.Distance(belt, tank.Object.Position) < reach)
                    return true;
        return false;
    }

    IEnumerator<Wait> Serve()
    {
        yield return NetGameController.Beginning;
        Run(SendDuck(Carton.LieAt(Way[0])));
        for (var isFirst = true; ; isFirst = false)
        {
            yield return Wait.Seconds(Pause);
            var hasSetOff = isFirst && IsOn(NetTankBody.Player, Near, Way[..Outside]); // before there was a carton: it comes to him
            var place = hasSetOff ? NetTankBody.Player!.Object.Position : Way[0];
            var carton = Carton.LieAt(place);
            yield return Wait.Until(() => Sits(NetTankBody.Player, place) || IsOn(NetTankBody.Player, Touch, place));
            var player = NetTankBody.Player!;
            carton.Rider = player.Object;
            Run(Grip(player, carton));
            yield return Wait.Until(() => carton.IsClosed || !IsOn(player, Near, Way)); // until the next step, who is held still moves
            if (carton.IsClosed)
            {
                using var ride = Ride(player);
                while (ride.MoveNext())
                    yield return ride.Current;
            }
            carton.Burst();
        }
    }

    /// <summary>Who simply drives on rides along, too, until he has let go of his keys: only then does driving mean that he wants out.</summary>
    static IEnumerator<Wait> Grip(NetTankBody player, Carton carton)
    {
        using var still = player.HoldStill();
        yield return Wait.Until(() => carton.Rider == null || carton.IsClosed && player.WantedWay == default);
    }

    /// <summary>Nobody fires at him. They look after the parcel, and think.</summary>
    IEnumerator<Wait> Ride(NetTankBody player)
    {
        var hasFired = false;
        var drivers = Foes.Alive.Select(static foe => foe.Object.Find<BTTankController>()!).ToArray();
        var idle = drivers.Select(static driver => driver.Hold()).ToArray();
        using var safe = player.Injure(0);
        var eyes = Eyes.Over(player);
        player.onFireAt += Fire;
        try
        {
            while (!hasFired && Sits(player, Way))
            {
                Honour(player.Object, drivers);
                yield return Wait.Step;
            }
        }
        finally
        {
            player.onFireAt -= Fire;
            eyes.Alive()?.Destroy();
            foreach (var hold in idle)
                hold.Dispose();
        }
        if (player.hp > 0)
            Dazzled.AllBy(player.Object, Gaping);

        void Fire(Vector3 goal) => hasFired = true;
    }

    /// <summary>Their guns follow a parcel, and the first whom it passes lifts his nose.</summary>
    void Honour(SceneObject parcel, IEnumerable<BTTankController> drivers)
    {
        foreach (var driver in drivers)
        {
            driver.LookAt(parcel.Position);
            if (saluted == parcel || driver.AimsWithHull || Vector3.Distance(driver.Object.Position, parcel.Position) > Respect)
                continue;
            saluted = parcel;
            driver.Object.FindBelow<DamperBody>()?.HeadUp(true);
            BattlefieldSounds.Salute.PlayAt(driver.Object.Position);
        }
    }

    IEnumerator<Wait> SendDuck(Carton carton)
    {
        var duck = Scene.Active.Add(FirstDuck.Make(Way[0]));
        carton.Rider = duck;
        BattlefieldSounds.Squeak.PlayAt(duck.Position);
        var end = Way[^1] + (Way[^1] - Way[^2]); // beyond the belt
        foreach (var place in Way.Skip(1).Append(end))
            for (var (from, way) = (duck.Position, 0f); way < 1; way += Pace * Time.Step / BeltModel.Size)
            {
                duck.Position = Vector3.Lerp(from, place, way);
                Honour(duck, Foes.Alive.Select(static foe => foe.Object.Find<BTTankController>()!).Where(static driver => driver is { IsAwake: true, target: null }));
                yield return Wait.Step;
            }
        carton.Burst();
        duck.Get<FirstDuck>().HopTo(end + Stalls);
    }
}
