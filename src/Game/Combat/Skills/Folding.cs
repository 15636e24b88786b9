using Game.Combat.Deaths;
using Game.Combat.RunningGear;

namespace Game.Combat.Skills;

/// <summary>
/// How a tank changes its shape: a clip, with what is heard and seen at its moments. It lies on the model, so the garage can show it too.
/// </summary>
public sealed class Folding : Component, IStaysOnModel, IEndsWithTank
{
    /// <summary>Seconds for which <see cref="Demonstrate"/> shows the other form.</summary>
    const float Pose = 2;

    ClipPlayer player = null!;

    /// <summary>Moves parts of the model; backwards, it brings them home.</summary>
    public required Clip Clip { get; init; }

    /// <summary>Whether the clip brings the parts home by itself, as after a jump. Then there is no way back to show.</summary>
    public bool ComesHome { get; init; }

    /// <summary>What goes with it on the way there, and back.</summary>
    public Cue[] Cues { get; init; } = [];

    /// <inheritdoc cref="Cues"/>
    public Cue[] CuesBack { get; init; } = [];

    /// <summary>Seconds.</summary>
    public float Length => Clip.Length;

    /// <summary>Whether it is on its way.</summary>
    public bool IsPlaying => player.IsPlaying;

    /// <summary>Whether it is being demonstrated.</summary>
    public bool IsShown { get; private set; }

    /// <summary>Plays it there or back, and answers how many seconds that takes.</summary>
    public float Play(bool on)
    {
        StopRoutines();
        if (on)
            player.PlayForward();
        else
            player.PlayBack();
        Run(Follow(on ? Cues : CuesBack));
        return Length;
    }

    /// <summary>Is there, or back, at once and in silence.</summary>
    public void Set(bool on)
    {
        StopRoutines();
        player.Stop();
        if (on)
            player.SetToEnd();
        else
            player.ResetToStart();
    }

    /// <summary>Shows it there and back, as in the garage. <see cref="Set"/> ends that.</summary>
    public void Demonstrate()
    {
        if (!IsShown)
            Run(ThereAndBack());
    }

    protected override void OnCreate() => player = Object.Add(new ClipPlayer { Clips = [Clip] });

    protected override void OnDisable()
    {
        StopRoutines();
        player.Pause();
    }

    IEnumerator<Wait> ThereAndBack()
    {
        try
        {
            IsShown = true;
            player.PlayForward();
            for (var steps = Follow(Cues); steps.MoveNext();)
                yield return steps.Current;
            yield return Wait.Until(() => !player.IsPlaying);
            yield return Wait.Seconds(Pose);
            if (ComesHome)
                yield break;
            player.PlayBack();
            for (var steps = Follow(CuesBack); steps.MoveNext();)
                yield return steps.Current;
            yield return Wait.Until(() => !player.IsPlaying);
        }
        finally
        {
            IsShown = false;
        }
    }

    IEnumerator<Wait> Follow(Cue[] cues)
    {
        var time = 0f;
        foreach (var cue in cues)
        {
            if (cue.Time > time)
                yield return Wait.Seconds(cue.Time - time);
            time = cue.Time;
            Give(cue);
        }
    }

    void Give(Cue cue)
    {
        var place = cue.Part == null ? Object : Object.Part(cue.Part);
        cue.Sound?.PlayAt(place.Position);
        if (cue.Bump > 0)
            Object.FindBelow<DamperBody>()?.Bump(cue.Bump);
        if (cue.Effect != null && Config.activateFX)
            Template.Make(cue.Effect, parent: place);
    }
}
