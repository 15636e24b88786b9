/*
 * Builds the scene object in which a PushView lives: a canvas one order above the dialogs, with a
 * note made of spring, paper, pin and words. PushView makes it from the template path when it has
 * no live instance, then NoteView sizes the note to each text. Paper and words fill the note, so
 * they follow that size.
 */
using Engine.Sounds.Making;

namespace Game.Social.Notices;

/// <summary>What a <see cref="PushView"/> looks like: a sheet of paper that bobs on a spring below the upper edge.</summary>
[Resource(Path)]
sealed class PushNote : Template
{
    public const string Path = "Social/PushNote";

    /// <summary>The note falls into its spring.</summary>
    public static readonly Sound Sound = new SoundEffect("6AudioSource/UI/Note", SoundKind.Interface, 0.9f, static synth => synth
        .Strike(5000).Ring(340, Bodies.Spring).Full()
        .Plus(synth.Strike(5000).Ring(450, Bodies.Spring).Full(), 0.5f, at: 0.12f)
        .Room(0.2f, 0.2f));

    /// <summary>
    /// Heights from the upper edge, where up is positive: the note starts 160 above it, out of
    /// sight, and comes to rest 64 below.
    /// </summary>
    const float Hang = -64, Hidden = 160, Coils = 7;

    static readonly TextStyle Ink = new() { Size = 24, Color = Palette.Ink };
    static readonly Color Steel = Color.Hex(0xC8D2E8), Shade = Color.Hex(0x5F6E99);

    public static readonly BoxLook Paper = new()
    {
        Top = Color.Hex(0xFFF6C9),
        Bottom = Color.Hex(0xFFE07A),
        BorderWidth = 2,
        Border = Color.White,
        BorderBottom = Color.Hex(0xD19A2A),
        Shadow = 20,
        ShadowDrop = 10,
    };

    protected override SceneObject Build(string name)
    {
        var words = new Label("", Ink) { IsPlain = true, Wraps = true, Align = Anchor.Centre };
        // The words are 18 units narrower than the note, within the 20 that NoteView adds to their
        // width, so a short line need not wrap.
        var note = new UiObject("note", Anchor.Top, at: new(0, Hang), size: new(200, 60))
        {
            new VUIPosY { yFrom = Hidden, yTo = Hang, duration = 0.6f, animationCurve = Ease.Spring },
            new("spring", Anchor.Top, at: new(0, 150), size: new(26, 156)) { new Sketch(Draw) },
            new("paper", Anchor.Fill, size: new(24, 8)) { new Box(Paper, 8) },
            new("pin", Anchor.Top, at: new(0, 10), size: new(18)) { new Box(Tone.Red.Chip, 9) },
            new("text", Anchor.Fill, size: new(-18, 0)) { words },
        };
        return new UiObject(name)
        {
            new Canvas { Order = SceneDialogs.Order + 1 },
            new("push", Anchor.Fill) { new UiGroup { IsInteractive = false }, note, new PushView { StartsHidden = true, text = words, Note = note } },
        };
    }

    /// <summary>A spiral as seen from the side: what is behind lies in the shade.</summary>
    static void Draw(Brush brush, Area area)
    {
        // An area 156 high gives a step of about 22.3 for each of the 7 coils.
        var (step, left, right) = (area.Size.Y / Coils, area.Min.X, area.Max.X);
        // The back halves are drawn first, so that the front ones cover them. Each ends on the
        // left where the next front half begins.
        for (var i = 0; i < Coils; i++)
            brush.Line(new(right, area.Min.Y + step * (i + 0.5f)), new(left, area.Min.Y + step * (i + 1)), 4, Shade);
        for (var i = 0; i < Coils; i++)
            brush.Line(new(left, area.Min.Y + step * i), new(right, area.Min.Y + step * (i + 0.5f)), 5, Steel);
    }
}
