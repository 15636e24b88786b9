using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Framework.Music;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E8.Music;

/// <summary>Plays a party song that can break off anywhere. It sings along, its horn and its hands dance to it and notes float out; when it is quiet they hang,
/// and the notes stay in the air.</summary>
sealed class RecordPlayer : Component
{
    /// <summary>Degrees per second; beats per second, as in the song; and how far the horn droops, in degrees.</summary>
    const float Turning = 200, Beats = 2.3f, Droop = 12;

    /// <summary>How far behind its box nobody can stand, in metres: one would not see him.</summary>
    const float Behind = 4.5f;

    /// <summary>How far its mouth is open when it is quiet, as a share.</summary>
    const float Hum = 0.25f;

    /// <summary>Seconds that a note is in the air, and metres that it sways.</summary>
    const float Flight = 3.6f, Sway = 0.5f;

    /// <summary>How far it floats, in metres.</summary>
    static readonly Vector3 Away = new(-3.4f, 1.4f, 0);

    Spring head = new(90, 7);
    float turned, time;

    public required SceneObject Look { get; init; }

    public bool IsPlaying
    {
        get;
        set
        {
            field = value;
            Jukebox.IsHeld = !value;
            (value ? PartySounds.Blower : PartySounds.Needle).PlayAt(Object.Position);
        }
    } = true;

    public static SceneObject Build(Vector3 at) => new("record player", at: at)
    {
        new SceneObject("bulk", at: new(0, 0, Behind / 2)) { new Obstacle { Size = new(RecordPlayerModel.Width, RecordPlayerModel.Height, RecordPlayerModel.Depth + Behind) } },
        new SceneObject("look", out var look) { Model.Of<RecordPlayerModel>().Stand(), new ToyShade() },
        new RecordPlayer { Look = look },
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
        for (var hand = 0; hand < RecordPlayerModel.Hands; hand++)
            Look.Part($"hand {hand}").LocalRotation = Space.Turn(0, 0, RecordPlayerModel.SideOf(hand) * (9 * beat - 5 * head.Value));
        Look.Part("mouth").LocalScale = new(1, IsPlaying ? 0.85f + 0.15f * beat : Hum, 1);
        Look.Part("horn").LocalRotation = Space.Turn(-head.Value, 0, 3 * beat);
        Look.Part("horn").LocalScale = new(1, 1 + 0.04f * MathF.Abs(beat), 1);
        for (var note = 0; note < RecordPlayerModel.Notes; note++)
            Float(Look.Part($"note {note}"), (time / Flight + (float)note / RecordPlayerModel.Notes) % 1);
    }

    /// <param name="flown">The share of its way.</param>
    static void Float(SceneObject note, float flown)
    {
        note.LocalPosition = RecordPlayerModel.Mouth + Away * flown + new Vector3(0, 0, Sway * MathF.Sin(2 * MathF.Tau * flown));
        note.LocalScale = new(MathF.Sqrt(MathF.Sin(MathF.PI * flown)));
    }
}
