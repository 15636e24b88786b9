using Game.Ai.Navigation;
using Game.Battle;
using Game.Battlefield.Scenery;
using Game.Combat;

namespace Tests.Battle.Chapters;

/// <summary>Shows that the trick of a level is worth it: whole fights with it and without it.</summary>
static class Tricks
{
    [field: ThreadStatic] static List<Vector3> Way => field ??= [];

    /// <summary>Who uses it wins clearly sooner, or is destroyed clearly less often.</summary>
    /// <param name="trick">Drives for a step; false if there is nothing to do for it now. Then he plays as others do.</param>
    public static void Pays(string level, Func<NetTankBody, bool> trick, int runs = 5) =>
        Pays(seed => Play(level, seed, trick), than: seed => ChapterTests.Play(level, seed), runs);

    /// <summary>A fight with it.</summary>
    public static ChapterTests.Run Play(string level, int seed, Func<NetTankBody, bool> trick) => ChapterTests.Play(level, seed, trick: () => Begin(trick));

    /// <inheritdoc cref="Pays(string, Func{NetTankBody, bool}, int)"/>
    /// <param name="trick">Plays a fight with it, by its seed.</param>
    /// <param name="than">The same without it.</param>
    /// <param name="sooner">The share of the time that he may take.</param>
    public static void Pays(Func<int, ChapterTests.Run> trick, Func<int, ChapterTests.Run> than, int runs = 5, float sooner = 0.85f)
    {
        const float Seldomer = 0.7f;
        var (with, without) = (Enumerable.Range(1, runs).Select(trick).ToArray(), Enumerable.Range(1, runs).Select(than).ToArray());
        TestContext.Out.WriteLine($"{string.Join(", ", without)}; with the trick {string.Join(", ", with)}");
        Assert.That(with, Has.All.Property("IsWon").True);
        Assert.That(Share(static run => run.Seconds) < sooner || Share(static run => run.Deaths) < Seldomer);

        float Share(Func<ChapterTests.Run, int> what) => (float)with.Sum(what) / without.Sum(what);
    }

    /// <summary>Drives on for a step, round what is in the way. False if he can't get there.</summary>
    public static bool Drive(NetTankBody tank, Vector3 to)
    {
        const float Reached = 0.5f;
        var here = tank.Object.Position;
        if (!NavGround.instance!.FindPath(here, to, Way, tank.IsSlim))
            return false;
        if (Way.FindIndex(corner => Vector3.Distance(corner, here) > Reached) is >= 0 and var next)
            tank.ApplyMoveTowards((Way[next] - here).XZ_To_Vector2(), 1);
        return true;
    }

    /// <summary>Whether a shell would fly past all walls and toys to something small that stands there.</summary>
    public static bool CanHit(NetTankBody tank, Vector3 place)
    {
        const float Size = 1.2f, Shell = 0.4f;
        var to = place - tank.Object.Position;
        return !World.SweepSphere(tank.Object.Position + new Vector3(0, 0.8f, 0), Shell, to - to.Normalised() * (Size + Shell), out _, [Layer.Default], triggers: false);
    }

    /// <summary>A blast or a spring may have put him on a block or a wall, from which no way leads on: there he looks for ground beside it on which nobody stands.</summary>
    public static bool DriveDown(NetTankBody tank, Vector3 goal)
    {
        var (ground, here) = (NavGround.instance!, tank.Object.Position);
        if (ground.IslandNear(here, tank.IsSlim) == ground.IslandNear(goal, tank.IsSlim))
            return false;
        Vector3[] sides = [Vector3.UnitX, -Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ];
        var way = sides.FirstOrDefault(side => IsFree(here + side * BattleMap.CellSize - new Vector3(0, BattleMap.BlockHeight, 0)));
        if (way != default)
            tank.ApplyMoveTowards(way.XZ_To_Vector2(), 1);
        return way != default;

        bool IsFree(Vector3 place) => Vector3.Distance(ground.Nearest(place), place) < 1
            && !BaseLifeObject.LifeObjectsPool.Exists(life => life.hp > 0 && Vector3.Distance(life.Object.Position, place) < BattleMap.CellSize / 2);
    }

    /// <summary>Takes a run-up, and drives over a spring. False if he can't get there.</summary>
    /// <param name="way">A metre in the direction in which he wants to fly.</param>
    /// <param name="runUp">Metres: a barrel that he pushes onto it needs room.</param>
    public static bool Leap(NetTankBody tank, Vector3 spring, Vector3 way, float runUp = 3)
    {
        const float Straight = 0.5f;
        var to = spring - tank.Object.Position;
        if (tank.HasCollision && (Vector3.Dot(to, way) < 0 || Math.Abs(Vector3.Cross(to, way).Y) > Straight))
            return Drive(tank, spring - way * runUp);
        tank.ApplyMoveTowards(way.XZ_To_Vector2(), 1);
        return true;
    }

    static int Begin(Func<NetTankBody, bool> trick)
    {
        Scene.Active.Add(new Trickster { Trick = trick });
        return 0;
    }

    /// <summary>Takes the tank out of the hands of the <see cref="TestPlayer"/> as long as there is a trick to be done.</summary>
    sealed class Trickster : Component
    {
        public required Func<NetTankBody, bool> Trick { get; init; }

        protected override void OnFixedUpdate() => Scene.Find<TestPlayer>()!.IsEnabled =
            NetTankBody.Player is not { } tank || NetGameController.instance!.state != GameState.InGame || !Trick(tank);
        protected override void OnUpdate() => Scene.Find<TestPlayer>()!.IsEnabled |= NetTankBody.Player == null;
    }
}
