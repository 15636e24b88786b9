using Engine.Sounds.Composing;

namespace Tests.Sounds;

public class SongTests
{
    static readonly Instrument Pipe = new(Gain: 1, Side: 0, Room: 0.2f, Ring: 0.2f, Play: (synth, hertz, seconds) => synth.Sine(hertz).Envelope(0.01f, 0.1f, seconds));
    static readonly Instrument Drum = Pipe with { IsDrum = true };

    static Song Song(Section section, bool isLoop = true) => new("Test/Song", tempo: 240, key: 60, Scale.Major, [section], isLoop: isLoop);

    // Each note as pitch, start and end; the key is 60, and there are 4 beats in a bar.
    [TestCase("1 . 3 - | 1' 7, 4# 3b", "1 1", false, "60 0-0.25, 64 0.5-1, 72 1-1.25, 59 1.25-1.5, 66 1.5-1.75, 63 1.75-2")]
    [TestCase("15 -", "1 1", false, "60 0-1, 67 0-1, 60 1-2, 67 1-2")]
    [TestCase("1 5,", "1 4", true, "60 0-0.5, 55 0.5-1, 65 1-1.5, 60 1.5-2")]
    [TestCase("135", "1 4 2 2M 5m", true, "60 0-1, 64 0-1, 67 0-1, 65 1-2, 57 1-2, 60 1-2, 62 2-3, 65 2-3, 57 2-3, 62 3-4, 66 3-4, 57 3-4, 67 4-5, 58 4-5, 62 4-5")]
    public void A_stave_is_read(string bars, string chords, bool followsChords, string expected)
    {
        var section = new Section(chords, new Stave(Pipe, bars, followsChords));
        var notes = Song(section).Read([section]).Select(note => FormattableString.Invariant($"{note.Pitch} {note.Start}-{note.Start + note.Length}"));
        Assert.That(string.Join(", ", notes), Is.EqualTo(expected));
    }

    [TestCase("1 8", false, "8"), TestCase("x", false, "x"), TestCase("X1", true, "1"), TestCase("'1", false, "'1")]
    public void A_wrong_sign_is_named(string bars, bool isDrum, string sign)
    {
        var section = new Section("1", new Stave(isDrum ? Drum : Pipe, bars));
        Assert.That(() => Song(section).Read([section]), Throws.TypeOf<FormatException>().With.Message.Contains($"\"{sign}\""));
    }

    /// <summary>Four short strokes in a beat of a second: the third comes late, and those between move with it.</summary>
    [Test]
    public void Swing_moves_the_whole_beat()
    {
        var click = Drum with { Room = 0, Play = static (synth, _, _) => synth.Click() };
        var section = new Section("1", new Stave(click, "XXXXX..........."));
        var heard = new Song("Test/Swing", tempo: 60, key: 60, Scale.Major, [section], swing: 0.1f).Perform([section])[0];
        var strokes = Enumerable.Range(0, heard.Length).Where(i => heard[i] > 0.1f).Select(i => (double)i / Mixer.Rate);
        Assert.That(strokes, Is.EqualTo(new[] { 0, 0.3, 0.6, 0.8, 1 }).Within(0.005));
    }

    /// <summary>A note at the end of the bar rings on over it: into the start of a loop, or into the silence after a short piece.</summary>
    [Test]
    public void Echoes_of_the_end_are_heard_at_the_start_of_a_loop()
    {
        var section = new Section("1", new Stave(Pipe, ". . . 1"));
        var (loop, piece) = (Song(section).Render(), Song(section, isLoop: false).Render());
        Assert.That(loop.Seconds, Is.EqualTo(1).Within(0.001));
        Assert.That(piece.Seconds, Is.EqualTo(2.6).Within(0.001));
        Assert.That(loop.Data.Take(8820).Max(), Is.GreaterThan(1000));
        Assert.That(piece.Data.Take(8820), Is.All.Zero);
        Assert.That(piece.Data.Skip(88200).Take(8820).Max(), Is.GreaterThan(1000));
    }
}
