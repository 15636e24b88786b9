using System.Globalization;
using Game.Garage.Boxes;
using Game.Net;
using Game.Presentation.Views;
using Game.Showcase;

namespace Game.Garage.Home;

/// <summary>Introduces the player to each tank that he has got, wherever it comes from: as soon as he is at home, and nothing else wants him there.</summary>
sealed class NewTanks : VComponent
{
    /// <summary>Seconds for which no dialog says that he has got something: he is about to see it.</summary>
    const float Quiet = 1;

    /// <summary>Null while there is none.</summary>
    TankType? next;

    public required HomeSceneController Home { get; init; }

    /// <summary>Those that he has met on this device. Whoever is new here himself knows all that he has.</summary>
    static HashSet<int>? Met
    {
        get => LocalDBCtrl.HasKey(MetKey)
            ? [.. LocalDBCtrl.GetString(MetKey).Split(',', StringSplitOptions.RemoveEmptyEntries)
                .Select(static id => int.Parse(id, CultureInfo.InvariantCulture))]
            : null;
        set => LocalDBCtrl.SetString(MetKey, string.Join(',', value!));
    }

    static string MetKey => $"MetTanks{LocalDBCtrl.Owner}";

    static IEnumerable<TankType> Owned => ShowSingleTankController.Tanks.Where(PlayerData.Singleton.IfHasTank);

    bool IsQuiet => Home is { IsQuiet: true, canvas2D: var above, canvas3D.currentView: not NewTankScreen } && above.currentView == above.defaultView
        && !AvoidClickController.IsActivated && !Bow.IsShown && !BlackImageController.IsDark;

    protected override void OnStart()
    {
        PlayerData.AddListener(S.tank, OnTanksChanged);
        Look();
    }

    protected override void OnDestroy() => PlayerData.RemoveListener(S.tank, OnTanksChanged);

    protected override void OnUpdate()
    {
        if (next is not { } tank || !IsQuiet)
            return;
        Met = [.. Met!, (int)tank];
        Look();
        Home.LeadAway();
        HomeScreens.Find<NewTankScreen>()?.Welcome(tank);
    }

    void OnTanksChanged(JsonValue value)
    {
        var before = next;
        Look();
        if (next != null && next != before)
            AlertView.HoldBack(Quiet);
    }

    void Look()
    {
        if (PlayerData.Singleton.playerData == null)
            return;
        if (Home.IsLeftAlone || Met is not { } met)
            (Met, next) = ([.. Owned.Select(static tank => (int)tank)], null);
        else
            next = Owned.Where(tank => !met.Contains((int)tank)).Select(static tank => (TankType?)tank).FirstOrDefault();
    }
}
