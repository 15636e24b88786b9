using Engine.Sounds.Making;
using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Battlefield.Railways;
using Game.Combat;

namespace Game.Battle.Chapters.E8;

/// <summary>
/// A row of dominoes along a way. After a shot at the first, one after the other falls on whoever stands there; the last one thinks about it. Later they all stand up again.
/// Tanks only bend them aside.
/// </summary>
sealed class DominoRow : ShotTrigger
{
    /// <summary>Metres from the first stone to the second, from each other one to the next, and from a stone to whom it falls on.</summary>
    const float Start = 2.5f, Pitch = 1.8f, Reach = 1.9f;

    /// <summary>Seconds: from one stone to the next, for which the last one thinks, in which one falls, and until they stand up again.</summary>
    const float Beat = 0.14f, Doubt = 1.3f, Fall = 0.24f, Rest = 20;

    /// <summary>Degrees of a stone that lies, of one that a tank bends aside, and of the last one while it thinks.</summary>
    const float Flat = 82, Bent = 58, Wobble = 9;

    /// <summary>The colour of the first stone, which nothing else in the row has, and how many times as large as the others it is.</summary>
    const uint Red = 0xF5342E;
    const float Larger = 1.3f;

    /// <summary>So far it is turned to the left, in degrees: its dots show, and it still falls on the second.</summary>
    const float Askew = 28;

    /// <summary>The colours of the others, by turns.</summary>
    static readonly uint[] Candies = [0xFF9A1F, 0xFFD92E, 0x2FC46A, 0x22C3DA, 0x3F7DF5, 0x9A55EE, 0xFF6DB4];

    const float Dazed = 4;
    const int Blow = 1500;

    static readonly Sound Clack = new SoundEffect("6AudioSource/Levels/Domino", SoundKind.Thing, 0.5f, variants: 3, make: static synth => synth
        .Strike(4200).Ring(synth.Vary(1150, 0.08f), Bodies.Wood).Envelope(0, 0.07f).Full()
        .Plus(synth.Strike(2400).Ring(synth.Vary(520, 0.06f), Bodies.Wood).Full(), 0.5f)
        .Room(0.2f, 0.2f));

    readonly List<SceneObject> stones = [];
    readonly HashSet<NetTankBody> hit = [];
    readonly Obstacle first = new() { Size = Larger * new Vector3(DominoModel.Width, DominoModel.Height, DominoModel.Thickness) };
    float[] angles = [];
    float time = -1;
    double readyAt;

    public required Track Way { get; init; }

    public override bool IsReady => time < 0 && Time.Now > readyAt;

    /// <summary>How many enemies would be hit now.</summary>
    public int Under => Foes.Alive.Count(foe => stones.Exists(stone => Vector3.Distance(stone.Position, foe.Object.Position) < Reach));

    protected override void OnStart()
    {
        var red = new DominoModel(6, 6, Red, Larger);
        var others = Candies.Select(static (color, i) => new DominoModel(i % 6 + 1, (i * 5 + 3) % 7, color)).ToArray();
        for (var metres = 0f; metres < Way.Length; metres += stones.Count == 1 ? Start : Pitch)
        {
            var model = stones.Count == 0 ? red : others[stones.Count % others.Length];
            var stone = Scene.Active.Add(new SceneObject("domino", at: Way.At(metres)) { new SceneObject("stone") { model.Stand() } });
            stone.Forward = Way.WayAt(metres);
            stones.Add(stone);
        }
        stones[0].Forward = Vector3.Transform(stones[0].Forward, Space.Turn(0, -Askew));
        angles = new float[stones.Count];
        stones[0].Add(first); // shells burst there
    }

    protected override void OnHit() => (time, first.IsThere) = (0, false);

    protected override void OnFixedUpdate()
    {
        first.IsThere = IsReady;
        if (time < 0)
            return;
        var before = time;
        time += Time.Step;
        for (var i = 0; i < stones.Count; i++)
            if (DueAt(i) is var due && due > before && due <= time)
                Hit(stones[i]);
        if (time < DueAt(stones.Count - 1) + Fall)
            return;
        (time, readyAt) = (-1, Time.Now + Rest);
        hit.Clear();
    }

    protected override void OnUpdate()
    {
        if (!Screen.IsWatched)
            return;
        for (var i = 0; i < stones.Count; i++)
        {
            var goal = IsDown(i) ? Flat : i == stones.Count - 1 && time > DueAt(i) - Doubt ? Wobble * MathF.Sin(time * 9) : BendOf(stones[i]);
            angles[i] += (goal - angles[i]) * Math.Min(1, Time.Delta / Fall * 2.5f);
            stones[i].Children[0].LocalRotation = Space.Turn(angles[i], 0, 0);
        }
    }

    /// <summary>Seconds after the shot at which a stone has fallen.</summary>
    float DueAt(int stone) => (stone + 1) * Beat + (stone == stones.Count - 1 ? Doubt : 0);

    /// <summary>They stand up from the last to the first, as in a film that runs backwards.</summary>
    bool IsDown(int stone) => time >= 0 ? time > DueAt(stone) - Beat : readyAt > 0 && Time.Now < readyAt - stone * 0.03;

    static float BendOf(SceneObject stone)
    {
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (Vector3.DistanceSquared(life.Object.Position, stone.Position) < 1.3f * 1.3f)
                return Vector3.Dot(stone.Position - life.Object.Position, stone.Forward) > 0 ? Bent : -Bent;
        return 0;
    }

    void Hit(SceneObject stone)
    {
        Clack.PlayAt(stone.Position);
        foreach (var life in BaseLifeObject.LifeObjectsPool.ToArray())
            if (life is NetTankBody { hp: > 0 } tank && Vector3.Distance(tank.Object.Position, stone.Position) < Reach && hit.Add(tank))
            {
                Foes.Hurt(tank, Blow);
                Dazzled.Blind(tank, Dazed);
            }
    }
}
