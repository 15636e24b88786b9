/*
 * Hangs a swaying balloon over whatever carries it, and turns it into a bang and rags when it
 * bursts. Build puts the model and this component on one object. OnStart keeps the turn that
 * object was placed with, and OnUpdate lays the sway over it in every frame, so a rotation set
 * from outside later is overwritten. Burst destroys the object, so whoever holds the balloon must
 * let go of it then.
 */
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E8.Flying;

/// <summary>A balloon that carries something, and sways over it until it bursts.</summary>
sealed class Balloon : Component
{
    /// <summary>Degrees, and turns per second.</summary>
    const float Sway = 5, Pace = 0.35f;

    /// <summary>
    /// Build takes the remainder of its number: 6 % 4 = 2 gives the third.
    /// </summary>
    public static readonly uint[] Tones = [0xFFD21F, 0x5ED038, 0xFF5FA8, 0x9C64FF];

    static readonly ParticleRecipe Bang = new()
    {
        Look = ParticleLook.Glow, Burst = 1, Life = 0.12f, Size = 1.3f, Growth = new(0.5f, 1.2f), Opacity = 0.8f, FadeOut = 0.8f, Shine = 1,
    };

    Quaternion rest;
    float phase;

    [field: ThreadStatic] static Shape[] Rags => field ??= [Rag(0.5f), Rag(0.32f)];

    public required Color Tone { get; init; }

    Vector3 Head => Object.PointToWorld(BalloonModel.Head);

    /// <param name="number">Each has another colour.</param>
    /// <param name="at">Where the string ends, and how the balloon leans then.</param>
    public static SceneObject Build(int number, Vector3 at = default, Vector3 turn = default) =>
        new("balloon", at: at, turn: turn) { new BalloonModel(Tones[number % Tones.Length]).Stand(), new Balloon { Tone = Color.Hex(Tones[number % Tones.Length]) } };

    /// <summary>Nothing is left but rags.</summary>
    public void Burst()
    {
        PartySounds.Pop.PlayAt(Head);
        // The rags go into the scene, since children of the balloon would vanish with it below.
        Scene.Active.Add(new SceneObject("rags", at: Scene.Active.PointToLocal(Head))
        {
            new EndsItself(),
            new Particles { Recipe = Bang },
            new Debris { Shapes = Rags, Count = 9, TeamColor = Tone, Speed = new(3, 8), Spread = new(10, 150), Life = new(0.7f, 1.2f) },
        });
        Object.Destroy();
    }

    protected override void OnStart() => (rest, phase) = (Object.LocalRotation, Chance.Next());

    protected override void OnUpdate()
    {
        // Whole turns are dropped before the cast to float, which keeps the sway smooth however
        // late it is. At 0.35 turns per second a round takes about 2.9 seconds.
        var angle = MathF.Tau * (float)((Time.Now * Pace + phase) % 1);
        Object.LocalRotation = Space.Turn(Sway * MathF.Sin(angle), 0, Sway * MathF.Cos(angle)) * rest;
    }

    static Mesh Rag(float size)
    {
        var pen = new Pen(detail: 1).In(new Paint(0xFFFFFF, 0.4f, team: 1));
        pen.Convex(0, new(-size / 2, 0, 0), new(size / 3, 0, size / 3), new(size / 2, 0.03f, -size / 4), new(0, 0.05f, 0));
        return pen.ToMesh();
    }
}
