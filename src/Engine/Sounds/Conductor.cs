namespace Engine.Sounds;

/// <summary>Leads all voices of an application. Without a <see cref="Mixer"/> they only take their time, and nothing is rendered.</summary>
sealed class Conductor
{
    readonly List<Voice> voices = [];
    readonly Stack<Voice> spare = [];
    readonly Random chance = new(); // its own: what is heard must not change how the game goes
    Mixer? mixer;

    public Voice Play(Sound sound, bool loops = false, float volume = 1, float pitch = 1, Vector3? place = null, SoundSource? source = null)
    {
        var variant = chance.Next(sound.Variants);
        if (sound.Variants > 1) // so that no two shots are the same
            pitch *= 0.97f + 0.06f * chance.NextSingle();
        var voice = spare.Count > 0 ? spare.Pop() : new();
        voice.Start(sound, Mixer.Current == null ? null : sound.Prepare(variant), loops, volume, pitch, place, source);
        voices.Add(voice);
        return voice;
    }

    /// <summary>How often a sound is being heard now, one over the other.</summary>
    public int CountOf(Sound sound)
    {
        var count = 0;
        foreach (var voice in voices)
            count += voice.Sound == sound && !voice.IsOver ? 1 : 0;
        return count;
    }

    public bool IsPlaying(SoundSource source)
    {
        foreach (var voice in voices)
            if (voice.Source == source && voice is { IsOver: false, IsHeld: false })
                return true;
        return false;
    }

    public void Stop(SoundSource source)
    {
        foreach (var voice in voices)
            if (voice.Source == source)
                voice.Stop();
    }

    /// <summary>Once a frame, after everything has moved.</summary>
    public void Update()
    {
        if (voices.Count == 0)
            return;
        if (mixer != Mixer.Current && (mixer = Mixer.Current) != null)
            voices.ForEach(static voice => voice.Join());
        var ear = Ear.Of(Camera.Main);
        var kept = 0;
        for (var i = 0; i < voices.Count; i++)
        {
            var voice = voices[i];
            if (!voice.IsOver)
                voice.Update(ear, mixer);
            if (voice.IsOver)
                Retire(voice);
            else
                voices[kept++] = voice;
        }
        voices.RemoveRange(kept, voices.Count - kept);
    }

    /// <summary>Ends all at once.</summary>
    public void Stop()
    {
        foreach (var voice in voices)
            voice.Stop();
        voices.Clear();
    }

    void Retire(Voice voice)
    {
        voice.LetGo();
        if (!voice.IsMusic) // the jukebox still asks for its last one
            spare.Push(voice);
    }
}
