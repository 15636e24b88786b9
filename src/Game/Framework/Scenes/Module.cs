/*
 * Builds the lasting object: the root, the controllers that serve all scenes, and the black image
 * that hides the change between them. The image lies on a canvas of its own with order 1000, and
 * its controller darkens or clears the curtain given as tTarget.
 */
namespace Game.Framework.Scenes;

/// <summary>What the program has as long as it runs, whatever scene is shown.</summary>
[Resource("System/Module")]
sealed class Module : Template
{
    /// <summary>Above all that scenes and dialogs show.</summary>
    const int OnTop = 1000;

    static readonly BoxLook Black = new() { Top = Color.Black };

    /// <summary>
    /// The curtain comes before its controller, which needs it as tTarget. Its Box must stay, since
    /// the controller switches IsSolid on it to hold back clicks or let them through.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new ModuleRoot(),
        new AppController(),
        new TimeSpeedController(),
        new ClientResourcesLoader(),
        new UiObject("black image")
        {
            new Canvas { Order = OnTop },
            new("curtain", out var curtain, Anchor.Fill) { new Box(Black) { IsSolid = true }, new UiGroup(), new VCanvasGroup(), Wheels() },
            new BlackImageController { tTarget = curtain, StartsHidden = true },
        },
    };

    /// <summary>
    /// The wheels have a group apart from the curtain's, so Clockwork can set their Alpha without
    /// changing how dark the curtain is.
    /// </summary>
    static UiObject Wheels() => new("wheels", size: new(150, 110))
    {
        new UiGroup().As(out var group),
        new("large", out var large, at: new(-22, -10), size: new(96, 96)) { new Icon("gear") { Color = Palette.Gold } },
        new("small", out var small, at: new(42, 26), size: new(64, 64)) { new Icon("gear") { Color = Palette.Gold } },
        new Clockwork { Large = large, Small = small, Group = group },
    };
}
