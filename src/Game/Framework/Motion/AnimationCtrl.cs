namespace Game.Framework.Motion;

/// <summary>A component's hold on a clip that it plays there and back, such as a lid or a shield. <see cref="ClipPlayer"/> says how each call works.</summary>
public sealed class AnimationCtrl(ClipPlayer ani)
{
    public float Length => ani.Length;
    public bool IsPlaying => ani.IsPlaying;
    public float AniTime => ani.State.Time;
    public ClipState AniState => ani.State;

    public void PlayForward() => ani.PlayForward();
    public void PlayForwardIfNotPlayed() => ani.PlayForwardIfNotPlayed();
    public void PlayBack() => ani.PlayBack();
    public void Pause() => ani.Pause();
    public void ResetToStart() => ani.ResetToStart();
    public void SetToEnd() => ani.SetToEnd();
    public void SetClip(string clipName) => ani.Choose(clipName);
}
