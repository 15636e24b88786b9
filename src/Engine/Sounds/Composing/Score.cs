/*
 * Turns the text of staves into notes placed in bars, which Song.Perform then times and plays. One
 * Read walks the sections, the next takes a stave bar by bar, the last turns a sign into notes
 * with pitches from Steps or OnChord. All add to one list that is never emptied, so Song makes a
 * new Score for each reading.
 */
namespace Engine.Sounds.Composing;

/// <summary>Reads what is written in the staves of a song.</summary>
/// <param name="key">The pitch of the first step.</param>
sealed class Score(int key, Scale scale, int beats)
{
    readonly List<Note> notes = [];
    int sounding; // the notes from here on are held by a "-"

    public List<Note> Read(IEnumerable<Section> sections)
    {
        var first = 0;
        foreach (var section in sections)
        {
            foreach (var stave in section.Staves)
                Read(stave, section.ChordOfBars, first);
            first += section.ChordOfBars.Length;
        }
        return notes;
    }

    void Read(Stave stave, string[] chords, int first)
    {
        var bars = stave.Bars.Split('|', StringSplitOptions.TrimEntries);
        // Without this, a "-" that opens a stave would lengthen the last notes of the stave
        // before.
        sounding = notes.Count;
        for (var bar = 0; bar < chords.Length; bar++)
        {
            var text = bars[bar % bars.Length];
            string[] signs = stave.Instrument.IsDrum ? [.. text.Select(sign => sign.ToString())] : text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            for (var i = 0; i < signs.Length; i++)
                Read(signs[i], stave, chords[bar], first + bar, i, signs.Length);
        }
    }

    void Read(string sign, Stave stave, string chord, int bar, int place, int places)
    {
        if (sign == "-")
        {
            // Lengthens a whole chord, also over a bar line: a note of 0.25 held by the first of
            // two signs grows to 0.75.
            for (var i = sounding; i < notes.Count; i++)
                notes[i] = notes[i] with { Length = notes[i].Length + 1.0 / places };
            return;
        }
        // Comes before the check for a rest, so that a "-" after "." finds nothing to hold.
        sounding = notes.Count;
        if (sign == ".")
            return;
        var start = (double)place / places;
        // With 4 beats and 8 signs, place 0 gets 1, place 2 is on a beat and gets 0.88, place 1
        // lies between and gets 0.76.
        var accent = start == 0 ? 1 : start * beats % 1 == 0 ? 0.88f : 0.76f;
        var gain = stave.Gain * accent * (sign == "x" ? 0.6f : 1);
        if (stave.Instrument.IsDrum)
            Add(sign is "x" or "X" ? 0 : throw Unknown(sign));
        else
            foreach (var pitch in stave.FollowsChords ? OnChord(sign, chord) : Steps(sign).Select(step => key + scale[step.Step] + step.Shift))
                Add(pitch);

        void Add(int pitch) => notes.Add(new(stave.Instrument, pitch, bar + start, 1.0 / places, gain));
    }

    IEnumerable<int> OnChord(string sign, string chord)
    {
        var root = chord[0] - '1';
        var steps = Steps(sign);
        foreach (var (step, shift) in steps)
        {
            // In major, "6M" has its third at 9 + 4 = 13, where the scale gives 12.
            var isForcedThird = chord.Length > 1 && step % 7 == 2;
            var pitch = shift + (isForcedThird ? scale[root] + (chord[1] == 'M' ? 4 : 3) : scale[root + step]);
            // Chords fold into -3 to 8 around the key: in major, "135" over chord 5 turns from 7,
            // 11, 14 into 7, -1, 2. A single tone keeps its octave.
            yield return key + (steps.Count > 1 ? InOneOctave(pitch) : pitch);
        }

        // Chords that stay together go from one to the next in small steps.
        static int InOneOctave(int pitch) => (pitch + 27) % 12 - 3;
    }

    static List<(int Step, int Shift)> Steps(string sign)
    {
        var steps = new List<(int Step, int Shift)>();
        // Marks change the digit before them and add up: "3b'" is step 2 with a shift of 11.
        foreach (var letter in sign)
            if (letter is >= '1' and <= '7')
                steps.Add((letter - '1', 0));
            else if (steps.Count > 0)
                steps[^1] = (steps[^1].Step, steps[^1].Shift + letter switch { '\'' => 12, ',' => -12, '#' => 1, 'b' => -1, _ => throw Unknown(sign) });
            else
                throw Unknown(sign);
        return steps;
    }

    static FormatException Unknown(string sign) => new($"\"{sign}\" is no sign of a stave.");
}
