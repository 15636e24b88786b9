using Game.Combat;
using Game.Combat.Sounds;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E5;

/// <summary>An open box, and a flat sheet as soon as somebody drives up. It folds itself up round whoever sits on it, goes with him, and bursts open in the end.</summary>
sealed class Carton : VComponent
{
    /// <summary>Seconds until it is closed; for how long it takes to fall open, and then lies there.</summary>
    const float Packing = 0.8f, Falling = 0.22f, Litter = 1.6f;

    /// <summary>Metres above the ground: it lies on a belt.</summary>
    const float Lie = 0.19f;

    /// <summary>The side that looks back.</summary>
    const int Door = 2;

    /// <summary>Seconds in which it grows and vanishes.</summary>
    const float Coming = 0.25f;

    /// <summary>How far its sides stand up while it waits, as a share of the way; and from how near one makes it lie down, in metres.</summary>
    const float Waiting = 0.62f, Near = 2.6f;

    static readonly ParticleRecipe Stuffing = new()
    {
        Burst = 46, Life = new(0.7f, 1.4f), Room = new(1.6f, 0.8f, 1.6f), Spread = new(10, 80), Speed = new(3, 8), Drag = 2.5f, Fall = 9,
        Colors = [Color.White, Color.Hex(0xFFF2D8), Color.Hex(0xF4C9A8)], Size = new(0.12f, 0.24f), FadeOut = 0.2f,
    };

    readonly SceneObject[] sides = new SceneObject[CartonModel.Sides], flaps = new SceneObject[CartonModel.Sides];
    SceneObject tape = null!;
    Spring wobble = new(220, 9);
    float folded, raised, size;
    int heard;
    bool isTorn;

    /// <summary>Who sits on it. While somebody does, it closes.</summary>
    public SceneObject? Rider { get => field.Alive(); set; }

    public bool IsClosed => folded >= 1;

    public static Carton LieAt(Vector3 place)
    {
        var carton = new Carton();
        Scene.Active.Add(new SceneObject("carton", at: place + new Vector3(0, Lie, 0)) { Model.Of<CartonModel>().Stand(), carton });
        return carton;
    }

    /// <summary>Its sides fall open, and what it was stuffed with flies about.</summary>
    public void Burst()
    {
        isTorn = true;
        if (IsClosed)
        {
            Object.Add(new SceneObject("stuffing", at: new(0, CartonModel.Height / 2, 0)) { new EndsItself(), new Particles { Recipe = Stuffing } });
            TurretSounds.Pop.PlayAt(Object.Position);
        }
        BattlefieldSounds.Rustle.PlayAt(Object.Position);
        Rider = null;
        After(Litter, Object.Destroy);
    }

    protected override void OnStart()
    {
        for (var i = 0; i < sides.Length; i++)
            (sides[i], flaps[i]) = (Object.Part($"side {i}"), Object.Part($"flap {i}"));
        tape = Object.Part("tape");
        Pose();
    }

    protected override void OnFixedUpdate()
    {
        if (isTorn || Rider == null)
            folded = Math.Max(0, folded - Time.Step / Falling);
        else if (folded < 1)
            folded = Math.Min(1, folded + Time.Step / Packing);
        var waits = !isTorn && Rider == null && !(BaseCampObject.localCampObject is { } player && Vector3.Distance(player.Object.Position, Object.Position) < Near);
        raised = Math.Clamp(raised + (waits ? 1 : -1) * Time.Step / Falling, 0, 1);
    }

    protected override void OnLateUpdate()
    {
        if (Rider is { } rider)
            Object.Position = rider.Position + new Vector3(0, Lie, 0);
        size = Math.Clamp(size + (isTorn && folded <= 0 ? -Time.Delta / Litter : Time.Delta / Coming), 0.01f, 1);
        if (Rider != null && (int)(folded * 6) is var fold && fold > heard)
        {
            heard = fold;
            (fold < 6 ? BattlefieldSounds.Rustle : BattlefieldSounds.Tape).PlayAt(Object.Position, pitch: 0.8f + 0.08f * fold);
            wobble.Push(fold < 6 ? 1 : -3);
        }
        wobble.Follow(0, Time.Delta);
        Pose();
    }

    /// <summary>One side after the other, then the flaps, and the tape last. While it waits, the side towards the player is its door.</summary>
    void Pose()
    {
        for (var i = 0; i < sides.Length; i++)
        {
            var (side, flap) = (Ease.Between(0.08f * i, 0.08f * i + 0.35f, folded), Ease.Between(i % 2 == 0 ? 0.72f : 0.58f, i % 2 == 0 ? 0.95f : 0.8f, folded));
            var yaw = i * 360f / sides.Length;
            if (i != Door)
                (side, flap) = (Math.Max(side, Waiting * raised), Math.Max(flap, 0.3f * raised));
            sides[i].LocalRotation = Space.Turn(0, yaw) * Space.Turn(-90 * side, 0, 0);
            flaps[i].LocalRotation = Space.Turn(90 * flap - 178, 0, 0);
        }
        tape.SetActive(IsClosed);
        Object.LocalScale = new Vector3(1 - wobble.Value * 0.5f, 1 + wobble.Value, 1 - wobble.Value * 0.5f) * size;
    }
}
