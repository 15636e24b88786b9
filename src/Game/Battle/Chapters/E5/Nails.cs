using Game.Ai.Navigation;
using Game.Combat.Sounds;

namespace Game.Battle.Chapters.E5;

/// <summary>Nails lie round the magnet like the rays of a sun, and point at it wherever it is. Those that it comes near to fly to its poles.</summary>
sealed class Nails : Component
{
    const int Rays = 8, Hoarded = 6;

    /// <summary>Metres from the middle to each ray.</summary>
    const float Ring = 7.1f;

    /// <summary>Of a nail that lies, and of one that it has caught.</summary>
    const float Large = 1.5f, Small = 0.6f;

    /// <summary>Metres: so near they fly, and so near they tremble.</summary>
    const float Pull = 5, Trembling = 11;

    /// <summary>Seconds in the air, and degrees per second by which they turn after it at most.</summary>
    const float Flight = 0.45f, Turn = 240;

    readonly List<Nail> lying = [], flying = [];
    Collector? magnet;
    int caught;

    /// <summary>Where the magnet begins: there lie more, so that he has something to begin with.</summary>
    public required Vector3 Hoard { get; init; }

    protected override void OnStart()
    {
        if (!Screen.IsWatched)
            return;
        magnet = Scene.Find<Collector>();
        for (var i = 0; i < Hoarded; i++)
            Lay(i, Hoard + Vector3.Transform(new(0, 0, 2.5f + 2.4f * Noise.Pick(i)), Space.Turn(0, i * 137.5f)));
        for (var i = 0; i < Rays; i++)
            Lay(i, Hoard + Vector3.Transform(new(0, 0, Ring), Space.Turn(0, 360 * (i + 0.5f) / Rays)));

        void Lay(int i, Vector3 place)
        {
            if (Vector3.Distance(NavGround.instance!.Nearest(place), place) < 0.1f)
                lying.Add(new(Object.Add(new SceneObject("nail", at: place, turn: new(0, 360 * Noise.Pick(i, 3), 0), scale: new(Large)) { Model.Of<NailModel>().Stand() })));
        }
    }

    protected override void OnLateUpdate()
    {
        if (lying.Count + flying.Count == 0 || magnet.Alive() is not { Tank.hp: > 0 } boss)
            return;
        for (var i = lying.Count - 1; i >= 0; i--)
            if (Point(lying[i].Look, boss.Object.Position) < Pull)
            {
                lying[i].Begin(boss.Object.Part("magnet"), caught++);
                flying.Add(lying[i]);
                lying.RemoveAt(i);
            }
        for (var i = flying.Count - 1; i >= 0; i--)
            if (flying[i].Fly())
                flying.RemoveAt(i);
    }

    /// <summary>How far away it is.</summary>
    static float Point(SceneObject nail, Vector3 magnet)
    {
        var way = (magnet - nail.Position) with { Y = 0 };
        var missing = Space.Angle(nail.Forward, way, Vector3.UnitY);
        if (Math.Abs(missing) > 1)
            nail.LocalRotation *= Space.Turn(0, Math.Clamp(missing, -Turn * Time.Delta, Turn * Time.Delta));
        var (far, tremble) = (way.Length(), (float)(Time.Now * 70 % Math.Tau));
        if (far < Trembling)
            nail.LocalPosition = nail.LocalPosition with { Y = 0.05f * (1 - far / Trembling) * (1 + MathF.Sin(tremble + nail.LocalPosition.X)) };
        return far;
    }

    /// <summary>Where it sticks, it goes with the magnet.</summary>
    sealed class Nail(SceneObject look)
    {
        Vector3 from, seat;
        Quaternion turn;
        float share;

        public SceneObject Look => look;

        public void Begin(SceneObject magnet, int number)
        {
            (var head, turn) = WornMagnetModel.SeatOf(number);
            seat = head + Vector3.Transform(new(0, 0, Small * NailModel.Length / 2), turn);
            look.SetParent(magnet);
            from = look.LocalPosition;
        }

        /// <summary>True when it is there.</summary>
        public bool Fly()
        {
            share = Math.Min(1, share + Time.Delta / Flight);
            look.LocalPosition = Vector3.Lerp(from, seat, Ease.In(share)) + new Vector3(0, 3 * share * (1 - share), 0);
            look.LocalRotation = share < 1 ? Space.Turn(900 * share, 0) : turn;
            look.LocalScale = new(float.Lerp(Large, Small, share));
            if (share < 1)
                return false;
            TurretSounds.Clank.PlayAt(look.Position, pitch: 1.6f + 0.3f * seat.Y);
            return true;
        }
    }
}
