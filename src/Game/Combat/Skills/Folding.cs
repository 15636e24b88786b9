using Game.Combat.Deaths;
using Game.Combat.RunningGear;

namespace Game.Combat.Skills;

/// <summary>
/// How a tank changes its shape: a clip, with what is heard and seen at its moments. It lies on the model, so the garage can show it too; on the turret, or
/// another part, if all that it moves can leave with that.
/// </summary>
public sealed class Folding : Component, IStaysOnModel, IEndsWithTank
{
    /// <summary>Seconds for which <see cref="Demonstrate"/> shows the other form.</summary>
    const float Pose = 2;

    ClipPlayer player = null!;
    bool isShown;

    /// <summary>Moves parts of the model; backwards, it brings them home.</summary>
    public required Clip Clip { get; init; }

    /// <summary>Brings them home instead, if the way back is another.</summary>
    public Clip? ClipBack { get; init; }

    /// <summary>Whether the clip brings the parts home by itself, as after a jump. Then there is no way back to show.</summary>
    public bool ComesHome { get; init; }

    /// <summary>What goes with it on the way there, and back.</summary>
    public Cue[] Cues { get; init; } = [];

    /// <inheritdoc cref="Cues"/>
    public Cue[] CuesBack { get; init; } = [];

    /// <summary>What the garage shows with it, if the tank has several.</summary>
    public Folding[] Along { get; init; } = [];

    /// <summary>Seconds.</summary>
    public float Length => Clip.Length;

    /// <summary>Whether it is on its way.</summary>
    public bool IsPlaying => player.IsPlaying;

    /// <summary>Whether it is being demonstrated, or what goes along with it.</summary>
    public bool IsShown => isShown || Array.Exists(Along, static other => other.IsShown);

    /// <summary>Plays it there or back, and answers how many seconds that takes.</summary>
    public float Play(bool on)
    {
        StopRoutines();
        Move(on);
        Run(Follow(on ? Cues : CuesBack));
        return player.Length;
    }

    /// <summary>Is there, or back, at once and in silence.</summary>
    public void Set(bool on)
    {
        StopRoutines();
        player.Stop();
        player.Choose(Clip.Name);
        if (on)
            player.SetToEnd();
        else
            player.ResetToStart();
        foreach (var other in Along)
            other.Set(on);
    }

    /// <summary>Shows it there and back, as in the garage. <see cref="Set"/> ends that.</summary>
    public void Demonstrate()
    {
        if (IsShown)
            return;
        Run(ThereAndBack());
        foreach (var other in Along)
            other.Demonstrate();
    }

    protected override void OnCreate() => player = Object.Add(new ClipPlayer { Clips = ClipBack == null ? [Clip] : [Clip, ClipBack] });

    /// <summary>In battle it stays as it is, on a wreck too. A show that nobody sees any more is over.</summary>
    protected override void OnDisable()
    {
        if (IsShown)
        {
            Set(false);
            return;
        }
        StopRoutines();
        player.Pause();
    }

    void Move(bool on)
    {
        player.Choose((on ? Clip : ClipBack ?? Clip).Name);
        if (on || ClipBack != null)
            player.PlayForward();
        else
            player.PlayBack();
    }

    IEnumerator<Wait> ThereAndBack()
    {
        try
        {
            isShown = true;
            Move(true);
            for (var steps = Follow(Cues); steps.MoveNext();)
                yield return steps.Current;
            yield return Wait.Until(() => !player.IsPlaying);
            yield return Wait.Seconds(Pose);
            if (ComesHome)
                yield break;
            Move(false);
            for (var steps = Follow(CuesBack); steps.MoveNext();)
                yield return steps.Current;
            yield return Wait.Until(() => !player.IsPlaying);
        }
        finally
        {
            isShown = false;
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
            (Object.FindAbove<DamperBody>() ?? Object.FindBelow<DamperBody>())?.Bump(cue.Bump);
        if (cue.Effect != null && Config.activateFX)
            Template.Make(cue.Effect, parent: place);
    }
}
