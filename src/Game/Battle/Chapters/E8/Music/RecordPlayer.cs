using Game.Battlefield.Props;
using Game.Framework.Music;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E8.Music;

/// <summary>Plays a party song that can break off anywhere. Its horn dances to it, and hangs its head when it is quiet.</summary>
sealed class RecordPlayer : Component
{
    /// <summary>Degrees per second; beats per second, as in the song; and how far the horn droops, in degrees.</summary>
    const float Turning = 200, Beats = 2.3f, Droop = 20;

    /// <summary>How far behind its box nobody can stand, in metres: one would not see him.</summary>
    const float Behind = 4.5f;

    static readonly ParticleRecipe Notes = new()
    {
        Look = ParticleLook.Glow, Rate = 9, Life = new(0.7f, 1.2f), Spread = new(0, 35), Speed = new(1.5f, 3), Drag = 1, Rise = 1,
        Colors = [Color.Hex(0xF6C945), Color.Hex(0x3FB8A4), Color.Hex(0xF07FA8)], Size = new(0.2f, 0.36f), Growth = new(0.4f, 1), FadeOut = 0.5f, Shine = 0.6f,
    };

    Spring head = new(90, 7);
    float turned, time;

    public required SceneObject Look { get; init; }
    public required SceneObject Breath { get; init; }

    public bool IsPlaying
    {
        get;
        set
        {
            field = value;
            Jukebox.IsHeld = !value;
            Breath.SetActive(value);
            (value ? PartySounds.Blower : PartySounds.Needle).PlayAt(Object.Position);
        }
    } = true;

    public static SceneObject Build(Vector3 at) => new("record player", at: at)
    {
        new SceneObject("bulk", at: new(0, 0, Behind / 2)) { new Obstacle { Size = new(RecordPlayerModel.Width, RecordPlayerModel.Height, RecordPlayerModel.Width + Behind) } },
        new SceneObject("look", out var look) { Model.Of<RecordPlayerModel>().Stand() },
        new SceneObject("breath", out var breath, at: RecordPlayerModel.Mouth + new Vector3(0, RecordPlayerModel.Height * 0.7f, RecordPlayerModel.Width / 2)) { new Particles { Recipe = Notes } },
        new RecordPlayer { Look = look, Breath = breath },
    };

    protected override void OnStart() => Jukebox.Play(Songs.MusicalChairs, fade: 0.3f);

    protected override void OnDestroy()
    {
        if (Jukebox.Playing == Songs.MusicalChairs)
            Jukebox.Stop(fade: 0.3f);
    }

    protected override void OnUpdate()
    {
        if (IsPlaying)
            (turned, time) = ((turned + Turning * Time.Delta) % 360, time + Time.Delta);
        head.Follow(IsPlaying ? 0 : Droop, Time.Delta);
        var beat = IsPlaying ? MathF.Sin(MathF.PI * Beats * time) : 0;
        Look.Part("record").LocalRotation = Space.Turn(0, turned);
        Look.Part("arm").LocalRotation = Space.Turn(0, IsPlaying ? 0 : -25);
        Look.Part("horn").LocalRotation = Space.Turn(-head.Value, 0, 7 * beat);
        Look.Part("horn").LocalScale = new(1, 1 + 0.07f * MathF.Abs(beat), 1);
    }
}
