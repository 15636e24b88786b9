using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Combat.Surroundings;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E6;

/// <summary>
/// A bottle of soap that blows a bubble at each hit: for the nearest enemy or, if the player sits still before its mouth, for him: that one takes him to the cube.
/// When the fight begins it blows one for a duck.
/// </summary>
sealed class Dispenser : ShotTrigger
{
    /// <summary>Seconds from one bubble to the next.</summary>
    const float Rest = 3.5f;

    /// <summary>In metres: of a bubble for a tank, and of one for a duck that wants to see something.</summary>
    const float Large = 1.9f, Small = 2;

    /// <summary>How far from below its mouth one may sit, in metres.</summary>
    const float Before = 1.1f;

    /// <summary>When the duck is taken, and for how long, in seconds; and how far up, in metres per second.</summary>
    const float Calm = 0.5f, Outing = 2.2f, Rise = 1.3f;

    /// <summary>It is never quite shut.</summary>
    static readonly ParticleRecipe Leak = new()
    {
        Look = ParticleLook.Bubble, Rate = 1.2f, Life = new(3, 4.5f), Room = new(0.3f, 0, 0.3f), Rise = new(0.3f, 0.7f), Spread = new(60, 110), Speed = new(0.4f, 0.9f),
        Colors = [Color.Hex(0xE0A8FF), Color.Hex(0x9CE0FF), Color.Hex(0xFFC0DC)], Size = new(0.45f, 0.9f), Growth = new(0.2f, 1), Opacity = 0.9f, FadeOut = 0.05f,
    };

    Spring pressed = new(140, 9);
    bool isResting;

    public override bool IsReady => !isResting;

    SceneObject Pump => field ??= Object.Part("pump");
    Vector3 Mouth => Object.PointToWorld(DispenserModel.Mouth);

    /// <param name="at">Seen from the middle of its cell.</param>
    /// <param name="turn">Degrees.</param>
    public static SceneObject Build(Vector3 at, float turn) => new("dispenser", at, new(0, turn, 0))
    {
        Model.Of<DispenserModel>().Stand(),
        new Obstacle { Size = DispenserModel.Size },
        new Dispenser(),
        new("leak", at: DispenserModel.Mouth) { new Particles { Recipe = Leak } },
    };

    protected override void OnStart() => Run(ShowItself());

    protected override void OnHit()
    {
        isResting = true;
        After(Rest, () => isResting = false);
        Press();
        var bubble = Bubble.Blow(Mouth, Large);
        if (Player is { IsMoving: false } player && Vector2.Distance(player.Object.Position.XZ_To_Vector2(), Mouth.XZ_To_Vector2()) < Before && CubeBonus.Missed is { } cube)
            bubble.Object.Add(new Ferry { Bubble = bubble, Rider = player, Goal = cube.Object.Position });
        else
            bubble.Object.Add(new Kidnap { Bubble = bubble });
    }

    protected override void OnUpdate()
    {
        pressed.Follow(0, Time.Delta);
        Pump.LocalPosition = DispenserModel.PumpAt(Math.Clamp(pressed.Value, -0.15f, 1));
    }

    void Press()
    {
        pressed.Push(24);
        BathSounds.Pump.PlayAt(Object.Position);
    }

    IEnumerator<Wait> ShowItself()
    {
        yield return NetGameController.Beginning;
        yield return Wait.Seconds(Calm);
        if (SceneRigidObject.AllObjects.MinBy(thing => Vector3.Distance(thing.Object.Position, Mouth))?.Object.Find<Body>() is not { } duck)
            yield break;
        Press();
        var bubble = Bubble.Blow(duck.Object.Position, Small);
        bubble.Take(duck);
        for (var time = 0f; time < Outing; time += Time.Step)
        {
            yield return Wait.Step;
            bubble.Drift(duck.Object.Position + Vector3.UnitY, Rise);
        }
        bubble.Burst();
        BattlefieldSounds.Squeak.PlayAt(duck.Object.Position, pitch: 1.4f);
    }
}
