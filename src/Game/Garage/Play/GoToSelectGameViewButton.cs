using Game.Battle;
using Game.Presentation.Views;

namespace Game.Garage.Play;

/// <summary>PLAY: a click leads to all battles. Who holds it gets a row of keys, and begins at once with the one on which he lets go.</summary>
sealed class GoToSelectGameViewButton : GoToViewButton
{
    float lastClickDownTime;
    bool isClickDown;

    /// <summary>Seconds that he has to hold it.</summary>
    public float showAllUIDuration { get; init; } = 0.1f;

    public required UiObject quickButtonsRoot { get; init; }

    public override void GoToView()
    {
        if (NetMatchTeamModule.HasBattle)
            NetMatchTeamModule.Singleton?.StartMatch();
        else
            HomeScreens.Open<SelectGameView>();
        quickButtonsRoot.SetActive(false);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        quickButtonsRoot.SetActive(false);
        var pointer = PointerEventListener.GetListener((UiObject)Object);
        pointer.onPointerDown += _ => (lastClickDownTime, isClickDown) = ((float)Time.Now, true);
        pointer.onPointerUp += _ => isClickDown = false;
        pointer.onPointerExit += _ => isClickDown = false;
    }

    protected override void OnUpdate()
    {
        if (!isClickDown || Time.Now - lastClickDownTime < showAllUIDuration)
            return;
        isClickDown = false;
        quickButtonsRoot.SetActive(true);
    }
}
