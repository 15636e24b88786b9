namespace Game.Framework.Scenes;

/// <summary>The curtain between two scenes. It is down when a scene is new, and rises one frame later or when the scene asks for it.</summary>
public sealed class BlackImageController : VController
{
    /// <summary>What the dark is for.</summary>
    Action? onAnimationFinished;

    /// <summary>Waits for the moment when the scene can be seen.</summary>
    Routine? rising;

    /// <summary>The screen begins to darken (true) or to show the scene again.</summary>
    [field: ThreadStatic] public static event Action<bool>? onPresentOrCloseBlackImage;

    [field: ThreadStatic] public static BlackImageController? instance { get; private set; }

    /// <summary>Whether it hides any of the scene.</summary>
    public static bool IsDark => instance.Alive()?.tTarget is { IsActive: true };

    /// <summary>Whether the player is on his way to another scene.</summary>
    public static bool IsLeaving => instance.Alive() is { IsNextOnItsWay: true };

    /// <summary>Darkens the screen, or lets the scene be seen again. That also calls off what a darkness on its way was for.</summary>
    /// <param name="callBack">Called once when the image has come, or gone.</param>
    public void ShowBlackImage(bool show, Action? callBack)
    {
        rising?.Stop();
        onAnimationFinished = callBack ?? (show ? onAnimationFinished : null);
        Block(show);
        Play(show);
        TimeSpeedController.Pause(false);
        onPresentOrCloseBlackImage.Tell(show);
    }

    /// <summary>Lets the scene be seen as soon as a picture of it has no gaps: in the next frame at the earliest.</summary>
    public void ShowScene()
    {
        rising?.Stop();
        if (!IsNextOnItsWay)
            rising = Run(WaitForScene());
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
        Scene.Loaded += OnSceneLoaded;
    }

    protected override void OnDestroy() => Scene.Loaded -= OnSceneLoaded;

    protected override void OnTweenFinished(bool forward)
    {
        base.OnTweenFinished(forward);
        var callBack = onAnimationFinished;
        onAnimationFinished = null;
        callBack?.Invoke();
    }

    /// <summary>Clicks reach the scene as soon as one begins to see it.</summary>
    void Block(bool clicks) => tTarget?.Get<Box>().IsSolid = clicks;

    /// <summary>Whether yet another scene is wanted: then nobody needs to see this one.</summary>
    bool IsNextOnItsWay => onAnimationFinished != null || BaseSceneController.loadState is { IsDone: false, Error: null };

    void OnSceneLoaded(SceneLoad load)
    {
        if (load.IsAdditive || IsNextOnItsWay)
            return;
        Block(true);
        PlayImmediately(true);
        if (BaseSceneController.currentSceneController is not { dontCloseBlackTransitionViewAfterLoad: true })
            ShowScene();
    }

    IEnumerator<Wait> WaitForScene()
    {
        do
            yield return Wait.Frame;
        while (!Screen.IsWhole);
        ShowBlackImage(false, null);
    }
}
