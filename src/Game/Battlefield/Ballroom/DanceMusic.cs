using Game.Combat.Frames;
using Game.Framework.Music;

namespace Game.Battlefield.Ballroom;

/// <summary>Plays the waltz, a phrase for each time that the beams burn: so one hears when they will.</summary>
sealed class DanceMusic : Component
{
    const float Volume = 0.78f;

    static readonly Sound[] Programme = [.. Songs.Waltz, Songs.LastDance, Songs.Coronation];

    readonly List<Task> ready = [];
    int last = -1;

    /// <summary>Seconds until the first phrase, and from one to the next.</summary>
    public required float Start { get; set; }

    /// <inheritdoc cref="Start"/>
    public required float Pause { get; init; }

    static float Clock => NetFrame.CurrentFrame * Time.Step;

    /// <summary>The band breaks off, and plays something else. A phrase later the waltz begins anew.</summary>
    public void BreakOff(Sound interlude)
    {
        (Start, last) = (Clock + Pause, -1);
        Jukebox.Stop(fade: 0.15f);
        Play(interlude);
    }

    /// <summary>A phrase that came late would be worse than none.</summary>
    protected override void OnStart()
    {
        if (Screen.IsWatched)
            ready.AddRange(Programme.Select(static phrase => phrase.Prepare()));
    }

    protected override void OnUpdate()
    {
        var phrase = (int)MathF.Floor((Clock - Start) / Pause);
        if (phrase <= last)
            return;
        last = phrase;
        if (!Programme.Contains(Jukebox.Playing))
            Jukebox.Stop(fade: 0.5f);
        Play(Songs.Waltz[phrase % Songs.Waltz.Length]);
    }

    static void Play(Sound music)
    {
        if (!SoundGroup.All.IsPaused && !SoundGroup.Music.IsPaused)
            Jukebox.GoOn(music, Volume);
    }
}
