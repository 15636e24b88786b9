using Game.Battle.Arenas.Bathtub;
using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E6;

/// <summary>A seahorse of gold that is a tap. A shot turns it on: it coughs, and fills the whole room.</summary>
sealed class Faucet : ShotTrigger
{
    /// <summary>Of the seahorse, compared with its model, and of what its jet does, compared with other taps.</summary>
    const float Size = 0.72f, Splash = 1.6f;

    /// <summary>Degrees by which it leans back, and metres that it is above the floor: so one sees its curled tail from above, and how the water falls.</summary>
    const float Lean = 45, High = 0.5f;

    /// <summary>Of its handle above the floor, in metres.</summary>
    const float Tall = 6;

    /// <summary>Seconds for which it only shakes.</summary>
    const float Cough = 0.45f;

    /// <summary>How far down a metre of the jet leads.</summary>
    static readonly float Drop = Size * MathF.Cos(float.DegreesToRadians(Lean));

    /// <summary>Of its mouth above the floor, in metres.</summary>
    static readonly float MouthHeight = High + Size * SeahorseTapModel.Mouth.Y * MathF.Cos(float.DegreesToRadians(Lean));

    Spring turned = new(30, 6);
    float onFor;

    public required SceneObject Seahorse { get; init; }
    public required Jet Jet { get; init; }

    public override bool IsReady => Basin.IsReady;

    Basin Basin => field ??= Scene.Find<Basin>()!;
    SceneObject Handle => field ??= Seahorse.Part(SeahorseTapModel.Handle);

    public static SceneObject Build() => new("faucet")
    {
        new Obstacle { Size = new(3.2f, Tall, 3) },
        new("back", at: new(-0.6f, 0, 3.8f)) { new Obstacle { Size = new(3.4f, Tall, 5) } }, // whoever points at its face means it, and nobody would be seen behind it
        new("pool", at: new(4.1f, 0, 0.3f)) { Model.Of<TrickleModel>().Stand() },
        new("look", at: new(-1, High, 0.6f), turn: new(Lean, 0, 0), scale: new(Size))
        {
            new("seahorse", out var seahorse) { Model.Of<SeahorseTapModel>().Stand() },
            Jet.Build<ArchModel>(at: SeahorseTapModel.Mouth + new Vector3(ArchModel.Reach, 0, 0), length: MouthHeight / Drop, out var jet),
        },
        new Faucet { Seahorse = seahorse, Jet = jet },
    };

    /// <summary>Its foam lies on the floor.</summary>
    protected override void OnStart() => (Jet.Splash.Rotation, Jet.Splash.LocalScale) = (Quaternion.Identity, new(Splash / Size));

    protected override void OnHit()
    {
        Basin.Turn();
        turned.Push(9);
        BattlefieldSounds.Creak.PlayAt(Object.Position, pitch: 1.3f);
    }

    protected override void OnUpdate()
    {
        var isOn = Basin.Rises;
        onFor = isOn ? onFor + Time.Delta : 0;
        turned.Follow(isOn ? 1 : 0, Time.Delta);
        Handle.LocalRotation = SeahorseTapModel.HandleTurn * Space.Turn(0, 250 * turned.Value);
        Seahorse.LocalRotation = Space.Turn(0, 0, onFor is > 0 and < Cough ? 2.5f * MathF.Sin(onFor * 70) : 0);
        Jet.IsOpen = onFor > Cough;
        Jet.Length = (MouthHeight - Math.Max(0, Basin.Height)) / Drop;
    }

    /// <summary>Water that shoots out to the left of the pen, and arrives below it.</summary>
    sealed class ArchModel : Model
    {
        /// <summary>Metres.</summary>
        public const float Reach = 3;

        /// <summary>How deep it falls when the room is dry: then it is as thick as it was drawn.</summary>
        static readonly float Fall = MouthHeight / Drop;

        protected override Baking Baking => Baking.None;

        protected override void Draw(Pen pen)
        {
            pen = pen.At(Matrix4x4.CreateScale(1, StreamModel.Length / Fall, 1));
            pen.In(new Paint(0x3FA9FF, 0.5f, glow: 0.35f)).Taper(0.55f, 0.95f, 20, [.. Way(default)]);
            foreach (var aside in new[] { -0.3f, 0.2f })
                pen.In(new Paint(0xE4F7FF, 0.5f, glow: 0.5f)).Taper(0.12f, 0.2f, 8, [.. Way(new(aside, 0.03f, -0.62f))]);
        }

        static IEnumerable<Vector3> Way(Vector3 aside) =>
            from i in Enumerable.Range(0, 15) let share = i / 14f select new Vector3(Reach * (share - 1), -Fall * (0.35f * share + 0.65f * share * share), 0) + aside;
    }
}
