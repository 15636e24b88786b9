namespace Game.Presentation.Audio;

/// <summary>Lets something that is no control sound like a view that opens when it is clicked.</summary>
public sealed class UISound : VComponent, IClickable
{
    public void OnClick(PointerEvent pointer) => AudioController.PlayClickSound();
}
