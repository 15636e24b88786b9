using Game.Presentation.Views;

namespace Game.Garage.Guides;

/// <summary>A key that the player does not know yet, and the view to which it leads.</summary>
/// <param name="id">Its place among all that are taught.</param>
/// <param name="isForHim">Whether the hand leads there; always, if null. If not, he may still find it himself.</param>
sealed record GuiderCell(int id, UiObject btn, BaseView view, Func<bool>? isForHim)
{
    /// <summary>What bars the key, if anything does.</summary>
    readonly UIUnlockTool? gate = btn.Parent!.FindAllBelow<UIUnlockTool>(inactive: true).Find(gate => gate.Barred.Object == btn);

    /// <summary>Or else the key is locked, comes later in the game, or he need not be led there. What he can open now comes before all behind it.</summary>
    public bool IsThere => btn.IsSwitchedOn && (HasGate || isForHim?.Invoke() != false && btn.Get<Button>().IsUsable);

    /// <summary>Whether he sees the key, and has not pressed it yet.</summary>
    public bool IsWaiting => btn.IsActive && !HasGate && view.viewState != ViewState.Presenting && btn.FindAbove<BaseView>() is not { viewState: ViewState.Closing };

    /// <summary>Whether he can open what bars the key. That beckons by itself: a hand would lie on its words.</summary>
    bool HasGate => gate is { IsReady: true };

    /// <summary>Whether he stands before the view, by whichever way. After a battle he may have come straight there.</summary>
    public bool IsOpen => view is { viewState: ViewState.Idle, Object.IsActive: true };
}
