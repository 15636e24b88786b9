namespace Game.Garage.Play;

/// <summary>Lies behind the keys that come out of PLAY, and has them. Who lets go there wants none of them: it goes, with all of them.</summary>
sealed class QuickButtonBG : VComponent
{
    protected override void OnCreate()
    {
        var pointer = PointerEventListener.GetListener((UiObject)Object);
        pointer.onPointerUp += Hide;
        pointer.onDrop += Hide;
    }

    void Hide(UiObject back) => Object.SetActive(false);
}
