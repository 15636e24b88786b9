using Game.Battlefield.Props;
using Game.Framework.Music;

namespace Game.Battlefield.Ballroom;

/// <summary>Plays the waltz, a phrase for each time that the beams burn: so one hears when they will.</summary>
sealed class DanceMusic : Component
{
    const float Volume = 0.55f;

    readonly List<Task> ready = [];
    int phrases;
    bool wasOpen;

    public required BunkerTurret Clock { get; init; }

    /// <summary>A phrase that came late would be worse than none.</summary>
    protected override void OnStart()
    {
        if (Screen.IsWatched)
            ready.AddRange(Songs.Waltz.Select(static phrase => phrase.Prepare()));
    }

    protected override void OnUpdate()
    {
        var isOpen = Clock.UntilShot <= 0;
        if (isOpen && !wasOpen && !SoundGroup.All.IsPaused && !SoundGroup.Music.IsPaused)
        {
            if (!Songs.Waltz.Contains(Jukebox.Playing))
                Jukebox.Stop(fade: 0.5f);
            Jukebox.GoOn(Songs.Waltz[phrases++ % Songs.Waltz.Length], Volume);
        }
        wasOpen = isOpen;
    }
}
