using Game.Battle.Arenas.Bathtub;
using Game.Battle.Levels;
using Game.Battlefield.Belongings;
using Game.Battlefield.Props;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E6;

/// <summary>A tap that has come down from its basin, and stands in foam. It has a face, and its spout is its trunk. A shot turns it on: it coughs, and fills the whole room.</summary>
sealed class Faucet : ShotTrigger
{
    /// <summary>Compared with the tap of the tub.</summary>
    const float Size = 0.75f;

    /// <summary>Degrees by which it leans back, and metres that it is above the floor: so one sees from above that it is a tap, and how the water falls.</summary>
    const float Lean = 30, High = 0.6f;

    /// <summary>Seconds for which it only shakes.</summary>
    const float Cough = 0.45f;

    Spring handles = new(30, 6);
    float onFor;

    public required SceneObject Brass { get; init; }
    public required Jet Jet { get; init; }

    public override bool IsReady => Basin.IsReady;

    Basin Basin => field ??= Scene.Find<Basin>()!;
    SceneObject Hot => field ??= Brass.Part("hot");
    SceneObject Cold => field ??= Brass.Part("cold");

    public static SceneObject Build() => new("faucet")
    {
        new Obstacle { Size = new(2.4f, 2.8f, 3) },
        new("puddle", at: new(3.6f, 0, 0.4f)) { Model.Of<TapPuddleModel>().Stand() },
        Model.Of<FoamModel>().Stand(),
        new("look", at: new(0, High, 0), turn: new(Lean, 0, 0), scale: new(Size))
        {
            Model.Of<SocketModel>().Stand(),
            new("brass", out var brass) { Model.Of<TapModel>().Stand(), Model.Of<FaceModel>().Stand() },
            Jet.Build(at: TapModel.Mouth, length: TapModel.Mouth.Y, out var jet),
        },
        new Faucet { Brass = brass, Jet = jet },
    };

    /// <summary>Its foam is as large as elsewhere.</summary>
    protected override void OnStart() => (Jet.Splash.LocalRotation, Jet.Splash.LocalScale) = (Space.Turn(-Lean, 0), new(1 / Size));

    protected override void OnHit()
    {
        Basin.Turn();
        handles.Push(9);
        BattlefieldSounds.Creak.PlayAt(Object.Position, pitch: 1.3f);
    }

    protected override void OnUpdate()
    {
        var isOn = Basin.Rises;
        onFor = isOn ? onFor + Time.Delta : 0;
        handles.Follow(isOn ? 1 : 0, Time.Delta);
        (Hot.LocalRotation, Cold.LocalRotation) = (Space.Turn(0, 0, 250 * handles.Value), Space.Turn(0, 0, -290 * handles.Value));
        Brass.LocalRotation = Space.Turn(0, 0, onFor is > 0 and < Cough ? 2.5f * MathF.Sin(onFor * 70) : 0);
        Jet.IsOpen = onFor > Cough;
        Jet.Length = TapModel.Mouth.Y + (High - Math.Max(0, Basin.Height)) / (Size * MathF.Cos(float.DegreesToRadians(Lean)));
    }

    /// <summary>What held it in the basin: now it stands on that.</summary>
    sealed class SocketModel : Model
    {
        protected override void Draw(Pen pen) => pen.In(new Paint(0xE8B040, 0.5f, glow: 0.25f)).Lathe(32, (1.7f, -3), (1.7f, -0.3f), (2, 0));
    }
    /// <summary>On the spout, towards the viewer.</summary>
    sealed class FaceModel : Model
    {
        /// <summary>The middle of the spout, below the eyes, and its radius, in metres.</summary>
        const float Middle = 3.5f, High = 4.7f, Radius = 0.72f;

        static readonly Paint Dark = new(0x4A2410, 0.3f), Cheek = new(0xFF8A5C, 0.1f, glow: 0.1f);

        protected override void Draw(Pen pen)
        {
            foreach (var side in new[] { -1, 1 })
            {
                pen.Along(new(Middle + 1.05f * side, High + 1.25f, 0), new(0.1f, 0.46f, -0.89f)).Eye(1.02f);
                pen.In(Cheek).Egg(OnSpout(1.7f * side, -0.1f), new(0.36f, 0.26f, 0.12f), segments: 14);
            }
            pen.In(Dark).Tube(0.1f, [.. from i in Enumerable.Range(-4, 9) select OnSpout(0.28f * i, 0.05f * i * i - 0.8f)]);
        }

        /// <param name="aside">Metres from the middle of the face.</param>
        /// <param name="up">Radians round the spout.</param>
        static Vector3 OnSpout(float aside, float up) => MathF.SinCos(up) is var way ? new(Middle + aside, High + Radius * way.Sin, -Radius * way.Cos) : default;
    }

    /// <summary>A heap of bubbles round its foot.</summary>
    sealed class FoamModel : Model
    {
        static readonly Paint White = new(0xFFFFFF, 0.3f, glow: 0.15f);

        protected override void Draw(Pen pen)
        {
            const int Bubbles = 11;
            for (var i = 0; i < Bubbles; i++)
            {
                var ((sine, cosine), radius) = (MathF.SinCos(MathF.Tau * i / Bubbles), 0.62f + 0.4f * Noise.Pick(i, 5));
                pen.In(White).Dome(new(1.7f * cosine, 0.4f, 1.2f * sine - 0.5f), radius, latitude: -20, segments: 16);
            }
        }
    }
}
