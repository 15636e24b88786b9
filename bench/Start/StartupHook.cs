using Game.Data;
using Game.Framework.Scenes;

/// <summary>
/// Goes along with the game and tells how far it is. The runtime finds it by its name, and calls it before the program begins. It ends the game as soon as
/// somebody could click on it.
/// </summary>
static class StartupHook
{
    public const string Mark = "stage: ";

    public static void Initialize()
    {
        Tell("runtime");
        Scene.Loading += static _ => Tell("window");
        Scene.Loaded += static _ =>
        {
            Tell("scene");
            Scene.Active.Add(new("watch") { new Watch() });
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
                Application.Current.Quit();
        }

        /// <summary>Whether one sees more of the scene than of the dark before it.</summary>
        static bool IsBright => BlackImageController.instance.Alive()?.tTarget is not { IsActive: true } curtain || curtain.Get<UiGroup>().Alpha < 0.5f;

        static bool IsAtHand(Button button)
        {
            var centre = button.Rect.PointToWorld(new(button.Rect.Area.Centre, 0));
            return button.IsUsable && UiHit.At(new(centre.X, centre.Y)) == button.Rect;
        }
    }
}
