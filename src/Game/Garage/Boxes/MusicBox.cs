using static Game.Garage.Boxes.BoxMoves;
using static Game.Garage.Boxes.MusicBoxModel;

namespace Game.Garage.Boxes;

/// <summary>How the royal box opens: its key is wound up and runs down with the tune. One note is missing; with that the lid opens, and gold shines out.</summary>
static class MusicBox
{
    /// <summary>Seconds: the tune begins, its spring has run down, and the lid opens.</summary>
    public const float Start = 0.65f, End = 3.35f, Open = 3.95f;

    /// <summary>Hertz. Its last note leads to the one that is missing.</summary>
    public static readonly float[] Tune = [783.99f, 1046.5f, 1318.5f, 1568, 1318.5f, 1046.5f, 1174.7f, 1396.9f, 1174.7f, 987.77f, 1046.5f, 880, 783.99f, 880, 987.77f];

    /// <summary>Degrees that the key is wound up, and metres that the gift comes up.</summary>
    const float Wound = 1080, Rise = 0.52f;

    static readonly Vector3 Wide = new(104, 0, 0);

    public static readonly Clip Opening = Notes(new Clip("open"))
        .Turn("key", [(0, default), (0.14f, new(0, 0, -110)), (0.18f, new(0, 0, -110)), (0.32f, new(0, 0, -220)), (0.36f, new(0, 0, -220)),
            (0.5f, new(0, 0, -330)), (Start, new(0, 0, -330)), .. RunDown()], Ease.Linear)
        .Turn("box", [(0, default), .. Jolt(0.04f, 0.5f, new(0, 0, -3), 5), (Start, default), .. Dance(), (End + 0.1f, default), .. Jolt(Open, 0.8f, new(3, 0, 0), 3)], Ease.Linear)
        .Scale("box", [(0, Vector3.One), (Open - 0.16f, Vector3.One), (Open, new(1.03f, 0.94f, 1.03f)), .. Settle(Open + 0.02f, 0.7f, new(1.03f, 0.94f, 1.03f), Vector3.One, 3)], Ease.Linear)
        .Turn("lid", [(0, default), (Open, default), (Open + 0.8f, Wide), (Open + 1, Wide * 0.97f), (Open + 1.15f, Wide)])
        .Move("lift", [(0, default), (Open + 0.35f, default), (Open + 1.35f, new(0, Rise, 0))])
        .Show("gift", (0, false), (Open + 0.15f, true))
        .Scale("gift", [(0, new(0.35f)), (Open + 0.35f, new(0.35f)), (Open + 1.2f, new(1.08f)), (Open + 1.4f, Vector3.One)])
        .Show("shine", (0, false), (Open + 0.12f, true))
        .Show("burst", (0, false), (Open + 1.15f, true))
        .Show("dark", (0, false), (0.1f, true), (Open + 0.2f, false), (Open + 2, false))
        .Show("sound", (0, false), (0.01f, true));

    /// <summary>Seconds from the first movement to a note: the spring grows weaker, and they come ever more slowly.</summary>
    public static float TimeOf(int note)
    {
        var part = note / (Tune.Length - 1f);
        return Start + (End - Start) * (0.52f * part + 0.48f * part * part * part);
    }

    public static SceneObject Build() => GiftBox.Build(Model.Of<MusicBoxModel>().Stand(), Opening, BoxSounds.Music,
        new("notes", at: new(0, Height + 0.25f, 0)) { Tune.Select(static (_, i) => new SceneObject(NameOf(i)) { new ModelView { Shape = BoxEffects.Notes[i % BoxEffects.Notes.Length] } }) },
        BoxEffects.Shine("shine", new(0, Height, 0)), BoxEffects.Burst("burst", new(0, Height + 0.3f, 0), strength: 0.5f));

    static string NameOf(int note) => $"note {note}";

    /// <summary>Each note of the tune is seen too: it hops out of the box, and floats away.</summary>
    static Clip Notes(Clip clip)
    {
        for (var i = 0; i < Tune.Length; i++)
        {
            var (start, side) = (TimeOf(i), (i % 2 == 0 ? 1 : -1) * (0.35f + 0.11f * (i % 4)));
            clip.Show(NameOf(i), (0, false), (start, true), (start + 1.1f, false))
                .Move(NameOf(i), [(0, new(side * 0.5f, -0.1f, -0.3f)), (start, new(side * 0.5f, -0.1f, -0.3f)), (start + 0.25f, new(side, 0.35f, -0.4f)),
                    (start + 0.7f, new(side * 0.75f, 0.7f, -0.35f)), (start + 1.1f, new(side * 1.1f, 1, -0.3f))])
                .Turn(NameOf(i), [(0, default), (start, new(0, 0, -18)), (start + 0.4f, new(0, 0, 18)), (start + 0.8f, new(0, 0, -14)), (start + 1.1f, default)])
                .Scale(NameOf(i), [(0, new(0.01f)), (start, new(0.2f)), (start + 0.12f, new(1.25f)), (start + 0.22f, Vector3.One), (start + 0.75f, Vector3.One), (start + 1.1f, new(0.05f))]);
        }
        return clip;
    }

    static IEnumerable<(float, Vector3)> RunDown() => Enumerable.Range(0, Tune.Length).Select(static i => (TimeOf(i) + 0.03f, new Vector3(0, 0, Wound * i / (Tune.Length - 1f) - 330)));

    /// <summary>It nods to each note, left and right.</summary>
    static IEnumerable<(float, Vector3)> Dance() => Enumerable.Range(0, Tune.Length).Select(static i => (TimeOf(i) + 0.05f, new Vector3(0, 0, i % 2 == 0 ? 1.8f : -1.8f)));
}
