namespace Game.Tanks.KongFuTank;

/// <summary>Makes clips of moves. A fist is stretched at its beat, and each size of a blow has its own way there.</summary>
static class MoveClips
{
    /// <summary>Seconds in which a fist is drawn back before a blow, and comes home after it.</summary>
    const float WindUp = 0.09f, Home = 0.1f;

    /// <summary>Whoever has so many seconds before a wide blow spins round on his heel.</summary>
    const float Spin = 0.4f;

    /// <summary>How large a fist gets for a heavy blow, and the seconds in which it grows.</summary>
    const float Swollen = 1.75f, Growing = 0.28f;

    /// <summary>Tanks are lower than his shoulders: his fists come down on them, by so many metres.</summary>
    const float Down = -0.3f;

    /// <summary>Hops on his toes, fists up.</summary>
    public static readonly Clip Idle = new Clip("idle") { IsEndless = true }
        .Move("fighter", [(0, default), (0.22f, new(0, 0.035f, 0)), (0.44f, default), (0.66f, new(0, 0.035f, 0)), (0.88f, default)])
        .Turn("fighter", [(0, default), (0.44f, new(0, 9, 0)), (0.88f, default)])
        .Move("left fist", [(0, default), (0.22f, new(0.02f, 0.06f, 0.04f)), (0.44f, default), (0.88f, default)])
        .Move("right fist", [(0, default), (0.44f, default), (0.66f, new(-0.02f, 0.06f, 0.04f)), (0.88f, default)])
        .Turn("left arm", [(0, default), (0.88f, default)]).Scale("left arm", [(0, Vector3.One), (0.88f, Vector3.One)])
        .Turn("right arm", [(0, default), (0.88f, default)]).Scale("right arm", [(0, Vector3.One), (0.88f, Vector3.One)])
        .Scale("left fist", [(0, Vector3.One), (0.88f, Vector3.One)]).Scale("right fist", [(0, Vector3.One), (0.88f, Vector3.One)])
        .Turn("left leg", [(0, default), (0.88f, default)]).Turn("right leg", [(0, default), (0.88f, default)]);

    public static string NameOf(Move move) => $"{move.Keys} {move.Name}";

    public static Clip Of(Move move)
    {
        var (left, right, body, hips, size) = (Track(), Track(), Track(), Track(), Track());
        var (time, side, spun) = (0f, -1, 0f);
        foreach (var beat in move.Beats)
        {
            time += beat.Wait;
            side = -side;
            var (fist, other) = side < 0 ? (left, right) : (right, left);
            if (beat.Force >= PunchFXController.Heavy)
            {
                Add(size, time - Growing, default);
                Add(size, time, new(Swollen - 1));
                Add(size, time + Growing, default);
            }
            switch (beat.Size)
            {
                case KongFuPunchFXSize.Wide: // a swing from far out
                    Add(fist, time - WindUp, new(side * 0.4f, 0.05f, -0.1f));
                    Add(fist, time, new(-side * 0.3f, Down, 0.5f));
                    Add(body, time - Math.Max(WindUp, Math.Min(beat.Wait, Spin) * 0.8f), new(0, spun + side * 35, 0));
                    spun -= beat.Wait >= Spin ? side * 360 : 0;
                    Add(body, time, new(8, spun - side * 35, 0));
                    break;
                case KongFuPunchFXSize.LongWide: // both palms push
                    foreach (var one in new[] { left, right })
                    {
                        Add(one, time - WindUp * 2, new(0, -0.05f, -0.2f));
                        Add(one, time, new(0, Down, 0.8f));
                    }
                    Add(body, time - WindUp * 2, new(-10, spun, 0));
                    Add(body, time, new(16, spun, 0));
                    break;
                case KongFuPunchFXSize.ShortWide: // low on his legs, arms wide
                    Add(left, time, new(-0.3f, 0.12f, -0.1f));
                    Add(right, time, new(0.3f, 0.12f, -0.1f));
                    Add(hips, time - WindUp, default);
                    Add(hips, time, new(0, -0.1f, 0));
                    continue; // and stays so
                default:
                    var reach = beat.Size == KongFuPunchFXSize.Long ? 0.95f : 0.6f;
                    Add(fist, time - WindUp, new(0, 0, -0.14f));
                    Add(fist, time, new(-side * 0.18f, Down, reach));
                    Add(other, time, new(0, 0.05f, -0.06f));
                    Add(body, time, new(6, spun - side * 20, 0));
                    break;
            }
            Add(left, time + Home, default);
            Add(right, time + Home, default);
            Add(body, time + Home * 1.5f, new(0, spun, 0));
        }
        return Arm(Arm(new Clip(NameOf(move)).Move("fighter", [.. hips]).Turn("fighter", [.. body]), "left", left), "right", right)
            .Scale("left fist", [.. size.Select(static key => (key.Time, Vector3.One + key.By))])
            .Scale("right fist", [.. size.Select(static key => (key.Time, Vector3.One + key.By))])
            .Turn("left leg", [.. hips.Select(static key => (key.Time, new Vector3(0, 0, key.By.Y * 220)))])
            .Turn("right leg", [.. hips.Select(static key => (key.Time, new Vector3(0, 0, -key.By.Y * 220)))]);
    }

    static List<(float Time, Vector3 By)> Track() => [(0, default)];

    /// <summary>Fast blows leave no time to draw back.</summary>
    static void Add(List<(float Time, Vector3 By)> keys, float time, Vector3 by)
    {
        while (keys.Count > 1 && keys[^1].Time >= time)
            keys.RemoveAt(keys.Count - 1);
        keys.Add((Math.Max(time, 0.01f), by));
    }

    /// <summary>The arm reaches from the shoulder to the fist, wherever that is.</summary>
    static Clip Arm(Clip clip, string side, List<(float Time, Vector3 By)> fist) => clip
        .Move($"{side} fist", [.. fist])
        .Turn($"{side} arm", [.. fist.Select(static key => (key.Time, AimAt(Reach(key.By))))])
        .Scale($"{side} arm", [.. fist.Select(static key => (key.Time, new Vector3(1, 1, Reach(key.By).Length() / KongFuTankModel.ArmLength)))]);

    static Vector3 AimAt(Vector3 way) =>
        new(float.RadiansToDegrees(MathF.Atan2(-way.Y, new Vector2(way.X, way.Z).Length())), float.RadiansToDegrees(MathF.Atan2(way.X, way.Z)), 0);

    static Vector3 Reach(Vector3 by) => by + new Vector3(0, 0, KongFuTankModel.ArmLength);
}
