using Game.Battle;
using Game.Battle.Peers;
using Game.Combat;
using Game.Data;
using Game.Data.Identifiers;
using Game.Data.Scenes;
using Game.Framework.Scenes;

/// <summary>
/// Goes along with the game and tells how far it is. The runtime finds it by its name, and calls it before the program begins. It ends the game as soon as
/// somebody could click on it, or drives in the arena that it is asked for.
/// </summary>
static class StartupHook
{
    public const string Mark = "stage: ";

    /// <summary>The variable that names an arena.</summary>
    public const string Arena = "CLATTERFIELD_BENCH_ARENA";

    static readonly string? arena = Environment.GetEnvironmentVariable(Arena);

    public static void Initialize()
    {
        Tell("runtime");
        Scene.Loading += static _ => Tell("window");
        Scene.Loaded += static _ =>
        {
            Tell("scene");
            Scene.Active.Add(new("watch") { (Component)(Scene.ActivePath == arena ? new ArenaWatch() : new Watch()) });
        };
        BaseSceneController.onLoadScene += static _ => Tell("whole picture");
    }

    static void Tell(string stage) => Console.WriteLine(Mark + stage);

    sealed class Watch : Component
    {
        bool isReady;

        protected override void OnUpdate()
        {
            if (!isReady && IsBright && Scene.FindAll<Button>().Exists(IsAtHand))
            {
                isReady = true;
                AfterReal(0, static () => Tell("click")); // it has been drawn
                LocalDBCtrl.SetBool("UserAgreement", true); // the next start is that of a player who has agreed
            }
            else if (isReady && Bakery.IsIdle)
            {
                IsEnabled = false;
                if (arena == null)
                    Application.Current.Quit();
                else
                    Go(arena);
            }
        }

        static void Go(string arena)
        {
            Tell("press");
            TankBaseSceneController.GoToOwnOnlineScene(new(arena), isPublic: false);
        }

        static bool IsAtHand(Button button)
        {
            var centre = button.Rect.PointToWorld(new(button.Rect.Area.Centre, 0));
            return button.IsUsable && UiHit.At(new(centre.X, centre.Y)) == button.Rect;
        }
    }

    sealed class ArenaWatch : Component
    {
        bool isSeen;

        protected override void OnUpdate()
        {
            if (!isSeen && IsBright && BaseCampObject.localCampObject != null)
            {
                isSeen = true;
                AfterReal(0, static () => Tell("map"));
            }
            if (!isSeen || NetGameController.instance?.state != GameState.InGame)
                return;
            IsEnabled = false;
            Tell("driving");
            Application.Current.Quit();
        }
    }

    /// <summary>Whether one sees more of the scene than of the dark before it.</summary>
    static bool IsBright => BlackImageController.instance.Alive()?.tTarget is not { IsActive: true } curtain || curtain.Get<UiGroup>().Alpha < 0.5f;
}
