using Game.Battle;
using Game.Data.Matches;
using Game.Garage.Home;

namespace Game.Garage.Rooms;

/// <summary>A key that leads back to the room, wherever the player is at home meanwhile. It goes when the room does.</summary>
public sealed class BackToMatchTeamView : BaseView
{
    /// <summary>Units that the lower edge of a key stands out below it: its slot has room for that, too.</summary>
    const float Rim = 4;

    [field: ThreadStatic] public static BackToMatchTeamView? instance { get => field.Alive(); private set; }

    /// <summary>Whether the player has a room, and is elsewhere at home.</summary>
    public static bool IsOffered => instance is { Object.IsSwitchedOn: true, viewState: not ViewState.Closing };

    public static UiObject Build()
    {
        var view = new BackToMatchTeamView { StartsHidden = true };
        var (name, at, size) = Slot.Room;
        return new(name, Anchor.Top, at, size)
        {
            new UiGroup(), new VCanvasGroup { duration = 0.2f }, new VScale { from = new(0.6f), duration = 0.3f, animationCurve = Ease.Spring },
            new("key", Anchor.AlongTop, size: new(0, size.Y - Rim)) { new Button(Tone.Yellow) { Icon = "team", Key = "back_to_room", Clicked = view.OnBackToMatchTeamViewButtonClick } },
            view,
        };
    }

    /// <summary>Shows it, or takes it away.</summary>
    public static void Offer(bool isOffered)
    {
        if (IsOffered != isOffered)
            instance?.PresentView(isOffered);
    }

    /// <summary>The player may have made his room elsewhere, by asking somebody on the list of his friends.</summary>
    public void OnUpdateRoomSeats(MatchTeamSeatInfo[]? seats) => Offer(seats != null && HomeSceneController.instance?.canvas3D.currentView is not MatchTeamView);

    public void OnBackToMatchTeamViewButtonClick() => MatchTeamView.instance?.Open();

    protected override void OnCreate()
    {
        instance = this;
        NetMatchTeamModule.onUpdateRoomSeats += OnUpdateRoomSeats;
        base.OnCreate();
    }

    protected override void OnDestroy() => NetMatchTeamModule.onUpdateRoomSeats -= OnUpdateRoomSeats;
}
