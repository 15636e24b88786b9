using Game.Battle.Arenas.Bathtub;
using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E6;

/// <summary>A tap that has come down from its basin. A shot turns it on: it coughs, and fills the whole room.</summary>
sealed class Faucet : ShotTrigger
{
    /// <summary>Compared with the tap of the tub.</summary>
    const float Size = 0.55f;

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
        new Obstacle { Size = new(1.8f, 2.4f, 2.6f) },
        new("look", at: new(0, High, 0), turn: new(Lean, 0, 0), scale: new(Size))
        {
            Model.Of<SocketModel>().Stand(),
            new("brass", out var brass) { Model.Of<TapModel>().Stand() },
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
        protected override void Draw(Pen pen) => pen.In(new Paint(0xC8963A, 0.5f, glow: 0.15f)).Lathe(32, (1.7f, -3), (1.7f, -0.3f), (2, 0));
    }
}
