using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Combat;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E6;

/// <summary>
/// A bottle of soap with a bubble on its ring, which a hit sends off: to the nearest enemy or, if the player sits still below it, to him: then it takes him to the cube.
/// </summary>
sealed class Dispenser : ShotTrigger
{
    /// <summary>Seconds until it blows the next bubble.</summary>
    const float Rest = 3.5f;

    /// <summary>Of its bubbles, in metres.</summary>
    const float Radius = 2.1f;

    /// <summary>How far from below a bubble one may sit, in metres.</summary>
    const float Before = 1.1f;

    Spring pressed = new(140, 9);
    Bubble? bubble;

    public override bool IsReady => bubble != null;

    SceneObject Pump => field ??= Object.Part("pump");

    /// <summary>Where its bubbles hang.</summary>
    public Vector3 Mouth => Object.PointToWorld(DispenserModel.BubbleAt(Radius));

    /// <param name="at">Seen from the middle of its cell.</param>
    public static SceneObject Build(Vector3 at) => new("dispenser", at)
    {
        Model.Of<DispenserModel>().Stand(),
        new Obstacle { Size = DispenserModel.Size },
        new Dispenser(),
    };

    protected override void OnStart() => Blow();

    protected override void OnHit()
    {
        if (bubble is not { } sent)
            return;
        bubble = null;
        After(Rest, Blow);
        pressed.Push(24);
        BathSounds.Pump.PlayAt(Object.Position);
        if (NetTankBody.Player is { IsMoving: false } player && Vector2.Distance(player.Object.Position.XZ_To_Vector2(), Mouth.XZ_To_Vector2()) < Before
            && CubeBonus.Missed is { } cube)
            sent.Object.Add(new Ferry { Bubble = sent, Rider = player, Goal = cube.Object.Position });
        else
            sent.Object.Add(new Kidnap { Bubble = sent });
    }

    protected override void OnUpdate()
    {
        pressed.Follow(0, Time.Delta);
        Pump.LocalPosition = DispenserModel.PumpAt(Math.Clamp(pressed.Value, -0.15f, 1));
    }

    void Blow() => bubble = Bubble.Blow(Mouth, Radius);
}
