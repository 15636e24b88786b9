namespace Game.Framework.Scenes;

/// <summary>Leads one scene, brings it its dialogs, and knows the way to the next: behind a black image. Every scene has one.</summary>
public class BaseSceneController : VComponent
{
    /// <summary>A new scene begins to be seen. Tells its name.</summary>
    [field: ThreadStatic] public static event Action<string>? onLoadScene;

    [field: ThreadStatic] public static BaseSceneController? currentSceneController { get => field.Alive(); private set; }

    /// <summary>The scene on its way, or the last one that was; null while the screen still darkens.</summary>
    [field: ThreadStatic] public static SceneLoad? loadState { get; private set; }

    /// <summary>What leads back while the next scene is on its way; null if the old one has ended, or the next one stands.</summary>
    [field: ThreadStatic] public static Action? WayBack { get; set; }

    /// <summary>
    /// Whether the screen stays black until the scene calls <see cref="TriggerSceneAdditionContentFinished"/>, for those that build more than they bring.
    /// </summary>
    public bool dontCloseBlackTransitionViewAfterLoad { get; init; }

    /// <summary>It comes with the module root.</summary>
    static BlackImageController BlackImage => ModuleRoot.Singleton.Object.FindBelow<BlackImageController>()!;

    public static string GetCurrentSceneName() => Scene.Active.Name;

    /// <summary>Changes scenes behind the black image. Whoever asks last is heard, also while another scene loads.</summary>
    public static void GoToScene(string sceneName)
    {
        DLog.L(() => $"开始进入场景:{sceneName}");
        GoBehindBlackImage(() => Scene.Load(sceneName));
    }

    /// <summary>The player no longer wants to wait for the next scene: he is back at once, if there is a way.</summary>
    public static void TurnBack()
    {
        var way = WayBack;
        WayBack = null;
        way?.Invoke();
    }

    /// <summary>Does behind the black image what brings the next scene. Until that stands, the old one is the <see cref="WayBack"/>.</summary>
    /// <param name="load">Answers the scene on its way; null if none comes, and the old one is to be seen again.</param>
    internal static void GoBehindBlackImage(Func<SceneLoad?> load)
    {
        var (image, wasPaused) = (BlackImage, TimeSpeedController.pause);
        WayBack = ShowOldScene;
        Darken(() =>
        {
            Resources.Release();
            try
            {
                loadState = load();
            }
            catch (Exception error)
            {
                Log.Error("The way into the next scene is barred.", error);
                Fail();
                return;
            }
            if (loadState != null)
                image.Run(Watch(loadState));
            else
                image.ShowScene();
        });

        IEnumerator<Wait> Watch(SceneLoad load)
        {
            yield return Wait.For(load);
            if (load.Error != null && load == loadState)
                Fail();
        }

        void Fail()
        {
            (WayBack ?? ShowOldScene)();
            AlertView.ShowAlertViewByLocalizeKey("scene_not_loaded", null);
        }

        void ShowOldScene()
        {
            loadState?.GiveUp();
            (loadState, WayBack) = (null, null);
            image.ShowBlackImage(false, null);
            TimeSpeedController.Pause(wasPaused); // it is as it was
        }
    }

    /// <summary>Darkens the screen and then acts. It stays dark until a scene comes, wherever from.</summary>
    internal static void Darken(Action act)
    {
        loadState = null;
        BlackImage.ShowBlackImage(true, act);
    }

    /// <summary>All that the scene had to build stands: it can be seen.</summary>
    public static void TriggerSceneAdditionContentFinished() => BlackImage.ShowScene();

    protected override void OnCreate()
    {
        (currentSceneController, WayBack) = (this, null);
        _ = ModuleRoot.Singleton; // the first scene brings it
        Template.Make("System/Dialogs", parent: Object);
        BlackImageController.onPresentOrCloseBlackImage -= AnnounceScene;
        BlackImageController.onPresentOrCloseBlackImage += AnnounceScene;
    }

    static void AnnounceScene(bool isBlack)
    {
        if (isBlack)
            return;
        Log.Info($"场景：{GetCurrentSceneName()}");
        onLoadScene.Tell(GetCurrentSceneName());
    }
}
