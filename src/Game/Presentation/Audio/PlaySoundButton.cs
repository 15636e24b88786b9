namespace Game.Presentation.Audio;

/// <summary>Lets something that is no control sound like a button when it is clicked.</summary>
public sealed class PlaySoundButton : VComponent, IClickable
{
    public void OnClick(PointerEvent pointer) => AudioController.PlayNormalButtonSound();
}
