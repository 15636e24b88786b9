/*
 * Lets tanks press against each other over lines of different quality and compares the views of
 * three clients and the server. Field sets up the battle: it joins the players, puts the tanks,
 * gives them away and then worsens the line. Each test steers, runs a frame and takes a new Look,
 * whose result is indexed first by peer (0 to 2 the players, 3 the server) and then by tank. Tanks
 * face each other along z, so a contest shows in the z values.
 */
using Game.Combat;
using Game.Combat.Driving;
using Tests.Net;
using Tests.Tanks;

namespace Tests.Combat;

/// <summary>Players who push each other, each on a peer of his own. All that is measured is what can be seen there.</summary>
public sealed class TankPushTests
{
    const int Second = 50;

    /// <param name="delay">Frames to the server; one player hears of the other after twice that.</param>
    [GameTest]
    public void Two_who_press_nose_to_nose_stand_firm([Values(0, 3, 5)] int delay)
    {
        using var field = new Field(delay, ("E1", -4, 0), ("E1", 4, 180));
        // From 8 metres apart they need less than a second to meet; the rest lets the contact
        // settle before the reference is taken.
        Drive(field, 2 * Second, 1, -1);
        var before = field.Look();
        for (var i = 0; i < 4 * Second; i++)
        {
            Drive(field, 1, 1, -1);
            AssertTouching(field.Look());
            // The reference is not renewed, so even a slow creep would add up over the 4 seconds
            // and fail.
            Assert.That(field.Farthest(before), Is.LessThan(0.05f), $"step {i}");
        }
        field.Frames(2 * Second);
        Assert.That(field.Farthest(before), Is.LessThan(0.25f), "they just stop");
        Assert.That(field.Difference, Is.LessThan(0.08f));
    }

    [GameTest]
    public void The_heavier_one_wins_and_who_stands_is_pushed_along([Values(0, 3, 5)] int delay, [Values("E10 1 -1", "E1 1 0")] string contest)
    {
        // The words are the type of the first tank and the z direction of each: in "E1 1 0" the
        // first one pushes and the second gets no orders.
        var words = contest.Split(' ');
        using var field = new Field(delay, (words[0], -4, 0), ("E1", 3, 180));
        Drive(field, 2 * Second, int.Parse(words[1]), int.Parse(words[2]));
        var before = field.Look();
        var start = before;
        for (var i = 0; i < 4 * Second; i++)
        {
            Drive(field, 1, int.Parse(words[1]), int.Parse(words[2]));
            var now = field.Look();
            AssertTouching(now);
            // Here each step is compared with the one before: no tank may go back by more than a
            // centimetre or ahead by more than 0.1, where free driving makes 0.08.
            for (var peer = 0; peer < now.Length; peer++)
                for (var tank = 0; tank < 2; tank++)
                    Assert.That(now[peer][tank].Z - before[peer][tank].Z, Is.InRange(-0.01f, 0.1f), $"step {i}, peer {peer}, tank {tank}");
            before = now;
        }
        Assert.That(before[0][0].Z - start[0][0].Z, Is.GreaterThan(3));
        field.Frames(2 * Second);
        Assert.That(field.Difference, Is.LessThan(0.08f));
    }

    [GameTest]
    public void Who_is_thrown_up_while_another_presses_him_flies_for_all([Values(0, 5)] int delay)
    {
        using var field = new Field(delay, ("E1", -4, 0), ("E1", 4, 180));
        Drive(field, 2 * Second, 1, -1);
        // The throw happens on the server, although the tank belongs to the second player, and has
        // to reach him and the others from there.
        field.Throw(1, new(0, 12, 0));
        var highest = new float[4];
        for (var i = 0; i < 2 * Second; i++)
        {
            Drive(field, 1, 1, 0);
            highest = [.. highest.Zip(field.Look(), static (height, places) => Math.Max(height, places[1].Y))];
        }
        // Entry 1 is the peer of the thrown player himself. If he sees 3 metres, the others must
        // see more than 2.7.
        Assert.That(highest, Is.All.GreaterThan(0.9f * highest[1]).And.All.GreaterThan(1));
    }

    /// <summary>Everybody drives at everybody for half a minute.</summary>
    [GameTest]
    public void In_a_crowd_nobody_jumps_or_climbs_another([Values(0, 3, 5)] int delay)
    {
        using var field = new Field(delay, ("E1", -6, 0), ("E3", -2, 0), ("E7", 2, 0), ("E5", 6, 0));
        var random = new Random(1);
        var (goals, ends, before) = (new int[4], new int[4], field.Look());
        for (var i = 0; i < 30 * Second; i++)
        {
            for (var tank = 0; tank < 4; tank++)
            {
                // All ends are 0 at first, so each tank draws a goal in the first step, and a new
                // one after 20 to 149 steps.
                if (i >= ends[tank])
                    (goals[tank], ends[tank]) = (random.Next(4), i + random.Next(20, 150));
                // A tank aims by what its own peer sees: tank and peer share an index, and index 3
                // is the server for both.
                var way = before[tank][goals[tank]] - before[tank][tank];
                field.Steer(tank, new Vector2(way.X, way.Z).Normalised());
            }
            field.Frames(1);
            var now = field.Look();
            foreach (var place in now.SelectMany(places => places))
                Assert.That(place.Y, Is.LessThan(0.3f), $"step {i}");
            Assert.That(field.Farthest(before), Is.LessThan(0.5f), $"step {i}");
            before = now;
        }
    }

    /// <summary>
    /// Orders last for one step, so they are given again before each frame; a 0 gives none.
    /// </summary>
    static void Drive(Field field, int steps, int one, int two)
    {
        for (var i = 0; i < steps; i++)
        {
            field.Steer(0, new(0, one));
            field.Steer(1, new(0, two));
            field.Frames(1);
        }
    }

    static void AssertTouching(Vector3[][] places)
    {
        // The distance between the centres is taken on each peer, and the peers are compared: 3.00
        // on one and 3.08 on another pass, 3.00 and 3.12 do not.
        var gaps = places.Select(places => places[1].Z - places[0].Z).ToArray();
        Assert.That(gaps.Max() - gaps.Min(), Is.LessThan(0.1f), "neither sinks into the other, nor does a gap open");
    }

    /// <summary>Players with a tank each, and one who looks on; the last of more than two is the server's own.</summary>
    sealed class Field : IDisposable
    {
        readonly TestBattle battle = new("Tests/Game_OL_Field");
        readonly List<Peer> players = [];
        /// <summary>
        /// Network ids, because each peer has its own copy of a tank and must look it up for
        /// itself.
        /// </summary>
        readonly uint[] tanks;

        /// <summary>
        /// A delay of 0 means a perfect line; any other also brings 5 percent loss and a jitter of
        /// 1.
        /// </summary>
        public Field(int delay, params (string Type, float Z, float Yaw)[] types)
        {
            for (var i = 0; i < 3; i++)
                players.Add(battle.Join());
            BaseTankController.tankControllerTrigger = true;
            tanks = [.. types.Select((type, i) =>
            {
                var tank = TankField.Put(type.Type, new(i * 0.1f, 0, type.Z), team: i + 1, before: tree => tree.LocalRotation = Space.Turn(0, type.Yaw));
                // Client i gets tank i, on which Steer relies when it picks the peer. A fourth
                // tank stays with the server; with two tanks the third client only watches.
                if (i < 3)
                    Network.SetPlayer(Network.Clients[i], tank.Object);
                return tank.Net.Id;
            })];
            (battle.Net.Delay, battle.Net.Loss, battle.Net.Jitter) = (delay, delay == 0 ? 0 : 0.05, delay == 0 ? 0 : 1);
            // Runs a second on the finished line, so that the tanks are known on all peers before
            // a test looks for them.
            battle.Frames(Second);
        }

        /// <summary>The most by which two peers disagree about the place of a tank.</summary>
        public float Difference
        {
            get
            {
                var now = Look();
                // For each tank every peer is compared with every peer, itself included, so the
                // result is at least 0.
                return Enumerable.Range(0, tanks.Length).Max(tank => now.Max(one => now.Max(other => Vector3.Distance(one[tank], other[tank]))));
            }
        }

        public void Frames(int count) => battle.Frames(count);

        public void Steer(int tank, Vector2 way)
        {
            if (way != default)
                On(tank, () => Find(tanks[tank]).ApplyMoveTowards(way, 1));
        }

        public void Throw(int tank, Vector3 speed) => Find(tanks[tank]).AddAbsoluteVelocity(speed);

        /// <summary>Where each tank is seen, by peers: the players, and then the server.</summary>
        public Vector3[][] Look() => [.. Enumerable.Range(0, 4).Select(peer => On(peer, () => tanks.Select(Seen).ToArray()))];

        /// <summary>How far a tank has come on one of the peers.</summary>
        public float Farthest(Vector3[][] before) => Look().Zip(before).Max(static peer => peer.First.Zip(peer.Second).Max(static tank => Vector3.Distance(tank.First, tank.Second)));

        public void Dispose() => battle.Dispose();

        /// <summary>
        /// An index past the players runs the question directly, which means on the server.
        /// </summary>
        T On<T>(int peer, Func<T> question) => peer < players.Count ? players[peer].Do(question) : question();

        /// <summary>
        /// Wraps the action as a question so that both take the same way; the result is not used.
        /// </summary>
        void On(int peer, Action action) => On(peer, () =>
        {
            action();
            return true;
        });

        static NetTankBody Find(uint tank) => Network.Find(tank)!.Object.Get<NetTankBody>();
        static Vector3 Seen(uint tank) => Find(tank).Object.FindBelow<PositionInterpolation>()!.Object.Position;
    }
}
