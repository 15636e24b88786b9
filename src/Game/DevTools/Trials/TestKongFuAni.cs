namespace Game.DevTools.Trials;

/// <summary>Writes down which movement is played, and how far it is. When none is, it begins to punch.</summary>
sealed class TestKongFuAni : Component
{
    const string Punch = "punch";

    /// <summary>Seconds from the last movement into the punch; and at the second call, when that is on its way.</summary>
    const float Fade = 0.2f, Again = 0.1f;

    public required ClipPlayer animat { get; init; }
    public required AnimationCtrl aniCtrl { get; init; }

    protected override void OnStart() => aniCtrl.PlayForward();

    protected override void OnUpdate()
    {
        if (animat.IsPlaying)
        {
            Log.Info($"{animat.State.Clip.Name} {animat.State.Time}");
            return;
        }
        animat.FadeTo(Punch, Fade);
        animat.FadeTo(Punch, Again);
    }
}
