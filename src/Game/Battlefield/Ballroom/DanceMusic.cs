using Game.Combat.Frames;
using Game.Framework.Music;

namespace Game.Battlefield.Ballroom;

/// <summary>Plays the waltz, a phrase for each time that the beams burn: so one hears when they will.</summary>
sealed class DanceMusic : Component
{
    const float Volume = 0.55f;

    readonly List<Task> ready = [];
    int last = -1;

    /// <summary>Seconds until the first phrase, and from one to the next.</summary>
    public required float Start { get; init; }

    /// <inheritdoc cref="Start"/>
    public required float Pause { get; init; }

    /// <summary>A phrase that came late would be worse than none.</summary>
    protected override void OnStart()
    {
        if (Screen.IsWatched)
            ready.AddRange(Songs.Waltz.Select(static phrase => phrase.Prepare()));
    }

    protected override void OnUpdate()
    {
        var phrase = (int)MathF.Floor((NetFrame.CurrentFrame * Time.Step - Start) / Pause);
        if (phrase <= last)
            return;
        last = phrase;
        if (SoundGroup.All.IsPaused || SoundGroup.Music.IsPaused)
            return;
        if (!Songs.Waltz.Contains(Jukebox.Playing))
            Jukebox.Stop(fade: 0.5f);
        Jukebox.GoOn(Songs.Waltz[phrase % Songs.Waltz.Length], Volume);
    }
}
