/*
 * Checks in the real home scene which presents open by themselves, and when. HomeGallery.LogIn
 * prepares the player, ComeHome loads the scene after setting where he comes from, and GoBack
 * closes what lies on top; Open then tells which pop-up is there.
 */
using Game.Data.Scenes;
using Game.DevTools.Gallery;
using Game.Garage.Days.Calendar;
using Game.Garage.Days.Train;
using Game.Garage.Home;
using Game.Garage.Rooms;

namespace Tests.Garage;

/// <summary>What opens by itself when the player comes home.</summary>
public sealed class HomeNewsTests
{
    static BaseView? Open => HomeSceneController.instance!.canvas2D.currentView;

    static void ComeHome(HomeSceneWaitMode from = HomeSceneWaitMode.None)
    {
        // Set before the load, because the home reads it as it starts.
        TankBaseSceneController.waitMode = from;
        Scene.Load("1Home");
        Frames(120);
    }

    static void GoBack()
    {
        HomeSceneController.instance!.TryGoBack();
        Frames(120);
    }

    [GameTest]
    public void The_presents_of_the_day_wait_for_the_first_screen_and_open_once_a_day()
    {
        HomeGallery.LogIn(isNewDay: true);
        ComeHome(HomeSceneWaitMode.StandAloneLevelMode);
        Assert.That(Open, Is.Null, "he is choosing a level");
        GoBack();
        Assert.That(Open, Is.TypeOf<CalendarView>());
        GoBack();
        Assert.That(Open, Is.TypeOf<TrainView>());
        GoBack();
        Assert.That(Open, Is.Null);

        ComeHome();
        Assert.That(Open, Is.Null, "he has closed them, and comes from a battle");
        // Only the clock changes, without a new login, so the date alone makes the calendar due
        // again.
        Time.Date = Time.Date.AddDays(1);
        ComeHome();
        Assert.That(Open, Is.TypeOf<CalendarView>());
    }

    /// <summary>He has not closed them: his friend has called him away.</summary>
    [GameTest]
    public void Who_has_followed_a_friend_sees_the_presents_of_the_day_when_he_is_back()
    {
        HomeGallery.LogIn(isNewDay: true);
        ComeHome();
        Assert.That(Open, Is.TypeOf<CalendarView>());
        // Calls the answer's handler directly, as if the server had confirmed. The calendar closes
        // without GoBack, so it does not count as seen and opens again on the same day.
        MatchTeamView.instance!.ReceiveConfirmJoinRoomCB(MatchErrorCode.Success);
        Frames(120);
        Assert.That(Open, Is.Null);
        ComeHome();
        Assert.That(Open, Is.TypeOf<CalendarView>());
    }
}
